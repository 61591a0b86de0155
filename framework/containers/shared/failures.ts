import type { Failure } from '@/framework/core/http/request';

/**
 * Whether the shop may have carried out a failed write all the same, so that a second one would double it. Only a 4xx
 * says that it hasn't.
 */
export const isOutcomeUnknown = ({ response }: Failure) => !response || response.status < 400 || response.status >= 500;

/** The `wasDone` of a removal: with a 404 an earlier try has removed it, and only its response was lost. */
export const wasRemoved = async ({ response }: Failure) => response?.status === 404;

/** What the shop says about a request that it has refused; `undefined` if it gave no reason. */
export const shopWords = ({ response }: Failure): string | undefined => {
  const { non_field_errors: reasons, detail } = response?.data ?? {};
  return (Array.isArray(reasons) && reasons.join('\n')) || (typeof detail === 'string' && detail) || undefined;
};
