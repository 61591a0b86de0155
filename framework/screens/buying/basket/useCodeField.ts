import { useState } from 'react';
import type { BasketError } from '@/framework/containers/basket/records';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';

export interface CodeFormProps extends Partial<BasketError> {
  voucherCode?: string | null;
  handleDiscount: (code: string) => Promise<boolean>;
}

/** A discount code as it is typed. The basket's own only starts it off: no later response overwrites the shopper's. */
export const useCodeField = ({ voucherCode, validation, apiError, handleDiscount }: CodeFormProps) => {
  const [code, setCode] = useState(voucherCode ?? '');
  return {
    field: {
      value: code,
      onChangeText: setCode,
      autoCorrect: false,
      validation: [validation?.discount, apiError?.nonFieldErrors],
    },
    apply: useOneAtATime(() => handleDiscount(code)),
  };
};
