export const CodepushStatus = { restartApp: async () => {} };
