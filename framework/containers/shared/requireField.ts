import { read } from '@/framework/core/container/records';
import { type Failure, readable, type ShopResponse } from '@/framework/core/http/request';

const requireField = (kind: string, isRight: (value: unknown) => boolean) => (response: ShopResponse, selector: string) => {
  const { status, headers, data } = readable(response);
  if (isRight(read(data, selector))) return response;
  throw { message: `The response has no ${kind} at "${selector}"`, response: { status, headers, data } } satisfies Failure;
};

/**
 * Returns the response, or throws a `Failure` if its body has no list at `selector`. For a list that is better kept than
 * emptied by an odd response.
 */
export const requireList = requireField('list', Array.isArray);

/** The same for a record. */
export const requireRecord = requireField('record', (value) => typeof value === 'object' && value !== null);
