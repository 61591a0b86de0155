export const general = {
  PRICE_FORMATTER: '',
} as const;
