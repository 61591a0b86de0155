import { failure, refusal } from '@/shop/http/errors';
import { reply } from '@/shop/http/reply';
import type { Session } from '@/shop/session/sessions';
import { sessionState } from '@/shop/state';
import { MINUTE } from '@/shop/values/dates';
import { t } from '@/shop/values/text';

/** No message is sent: the codes are always these. */
const CODES = { registration: '12345678', profile: '123456' };
const LIFETIME = 5 * MINUTE;
const MAX_RESENDS = 3;

type Purpose = keyof typeof CODES;

interface Step {
  phone?: string;
  sentAt: number;
  resends: number;
}

const steps = sessionState(() => new Map<Purpose, Step>());

const isFresh = (step: Step | undefined): step is Step => step !== undefined && Date.now() - step.sentAt <= LIFETIME;

/** Asking anew doesn't undo the count of new codes; waiting until the last one has run out does. */
export const sendCode = (session: Session, purpose: Purpose, { phone, isResend }: { phone?: string; isResend: boolean }) => {
  const last = steps(session).get(purpose);
  const resends = (isFresh(last) ? last.resends : 0) + Number(isResend);
  if (resends > MAX_RESENDS) throw failure(429);
  steps(session).set(purpose, { phone: phone ?? last?.phone, sentAt: Date.now(), resends });
  return reply(202, {});
};

/** A code proves the number that it was sent to, once. */
export const confirmCode = (session: Session, purpose: Purpose, { phone, code }: { phone: string; code: string }) => {
  const step = steps(session).get(purpose);
  if (!isFresh(step) || step.phone !== phone || code !== CODES[purpose])
    throw refusal(t('Doğrulama kodu hatalı veya süresi dolmuş.', 'The verification code is wrong or has run out.'));
  steps(session).delete(purpose);
};
