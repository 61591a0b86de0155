import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { useOneAtATime } from './useOneAtATime';

/**
 * Sends a form, one request at a time. A cut connection or a broken shop leaves no message under any field:
 * when a request has ended and the screen has nothing to show for it, `failure` has the words.
 */
export const useFormRequest = (request: () => Promise<unknown>, showsOutcome: boolean) => {
  const [hasEnded, setEnded] = useState(false);
  const send = useOneAtATime(async () => {
    setEnded(false);
    await request();
    setEnded(true);
  });
  return { send, failure: hasEnded && !showsOutcome && [texts().product.STORE_ERROR] };
};
