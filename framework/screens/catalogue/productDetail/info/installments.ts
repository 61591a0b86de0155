import type { Json } from '@/framework/core/http/request';

export interface Bank {
  bankName: string;
  /** Of its logo. */
  uri: string;
  /** By the number of instalments. */
  installments: Map<number, { singleAmount: string; totalAmount: string }>;
}

const FIRST_BANK = 'Bonus';
const UNLISTED_COUNTS = [8, 10];

const bankOf = ({ card_type, installments }: Json): Bank => ({
  bankName: card_type.name,
  uri: card_type.logo,
  installments: new Map(
    installments.map((plan: Json) => [
      Number(plan.installment_count),
      { singleAmount: plan.single_installment_amount, totalAmount: plan.total_amount },
    ]),
  ),
});

/** The columns and rows of the instalment table. A bank's second card gets no column, though its counts get their rows. */
export const readInstallmentTable = (body: Json) => {
  const cards: Bank[] = (body.results ?? []).map(bankOf);
  const banks = cards.filter((card) => card === cards.find(({ bankName }) => bankName === card.bankName));
  const counts = new Set(cards.flatMap(({ installments }) => [...installments.keys()]));
  const leads = ({ bankName }: Bank) => bankName === FIRST_BANK;
  return {
    banks: [...banks.filter(leads), ...banks.filter((bank) => !leads(bank))],
    counts: [...counts].filter((count) => !UNLISTED_COUNTS.includes(count)).sort((a, b) => a - b),
  };
};
