export interface CurrencyEntry {
  name: string;
  code: string;
  label: string;
  labelPosition: 'left' | 'right';
  countryCode: string;
  isDefault: boolean;
}

export const Currency = { getCurrent: async (): Promise<CurrencyEntry | undefined> => undefined };
