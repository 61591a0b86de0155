import { listFrom } from '@/framework/core/container/records';
import type { Amount } from '@/framework/core/formatting';
import type { Json } from '@/framework/core/http/request';

export interface Bank {
  bankName: string;
  /** Of its logo. */
  uri?: string;
  /** By the number of instalments. */
  installments: Map<number, { singleAmount: Amount; totalAmount: Amount }>;
}

const FIRST_BANK = 'Bonus';
const UNLISTED_COUNTS = [8, 10];

const bankOf = ({ card_type, installments }: Json): Bank => ({
  bankName: card_type?.name ?? '',
  uri: card_type?.logo || undefined,
  installments: new Map(
    listFrom(installments)
      .filter((plan) => Number(plan.installment_count) > 0)
      .map((plan) => [
        Number(plan.installment_count),
        { singleAmount: plan.single_installment_amount, totalAmount: plan.total_amount },
      ]),
  ),
});

/** A column needs a name or a logo to say whose it is, and something to show. */
const isShowable = ({ bankName, uri, installments }: Bank) => Boolean(bankName || uri) && installments.size > 0;

/** The columns and rows of the instalment table. A bank's second card gets no column, though its counts get their rows. */
export const readInstallmentTable = (body: Json) => {
  const cards = listFrom(body.results).map(bankOf).filter(isShowable);
  const banks = cards.filter((card) => card === cards.find(({ bankName }) => bankName === card.bankName));
  const counts = new Set(cards.flatMap(({ installments }) => [...installments.keys()]));
  const leads = ({ bankName }: Bank) => bankName === FIRST_BANK;
  return {
    banks: [...banks.filter(leads), ...banks.filter((bank) => !leads(bank))],
    counts: [...counts].filter((count) => !UNLISTED_COUNTS.includes(count)).sort((a, b) => a - b),
  };
};
