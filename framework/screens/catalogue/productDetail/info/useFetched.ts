import { useEffect, useState } from 'react';
import { type Json, readable } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';

/**
 * What the shop has at an address, for data that no other part of the app needs. Only the response for the present address
 * is ever given. `read` stays the same function, and throws at a body that it can't make sense of.
 */
export const useFetched = <Data>(url: string, read: (body: Json) => Data) => {
  const [outcome, setOutcome] = useState<{ url: string; data?: Data; failed?: boolean }>();

  useEffect(() => {
    let isWanted = true;
    ServiceContainer.get('request')({ url })
      .then((answer) => ({ data: read(readable(answer).data) }))
      .catch(() => ({ failed: true }))
      .then((result) => isWanted && setOutcome({ url, ...result }));
    return () => {
      isWanted = false;
    };
  }, [url, read]);

  const own = outcome?.url === url ? outcome : undefined;
  return { loading: !own, data: own?.data, failed: Boolean(own?.failed) };
};
