import { t } from './text';

/** Money is counted in whole kuruş, so that sums are exact. */
export type Kurus = number;

export const CURRENCY = { value: 'try', label: 'TL' };

export const lira = (value: number): Kurus => Math.round(value * 100);

export const percentOf = (value: Kurus, percent: number): Kurus => Math.round((value * percent) / 100);

/** As answers carry it: "1299.90". */
export const amount = (value: Kurus) => (value / 100).toFixed(2);

/** As people read it: "1.299,90 TL". */
export const money = (value: Kurus) => {
  const written = (point: string, group: string) =>
    `${amount(value)
      .replace('.', point)
      .replace(/\B(?=(\d{3})+\D)/g, group)} ${CURRENCY.label}`;
  return t(written(',', '.'), written('.', ','));
};
