import { read } from '@/framework/core/container/records';
import { type Failure, readable, type ShopResponse } from '@/framework/core/http/request';

/**
 * Returns the response, or throws a `Failure` if its body has no list at `selector`. For a list that is better kept than
 * emptied by an odd response.
 */
export const requireList = (response: ShopResponse, selector: string) => {
  const { status, headers, data } = readable(response);
  if (Array.isArray(read(data, selector))) return response;
  throw { message: `The response has no list at "${selector}"`, response: { status, headers, data } } satisfies Failure;
};
