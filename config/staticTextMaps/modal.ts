export const modal = {
  APPROVE: { tr: 'Onaylıyorum', en: 'Accept' },
  DISAPPROVE: { tr: 'Onaylamıyorum', en: 'Decline' },
} as const;
