import { type Text, t } from '@/shop/values/text';

/** Thrown anywhere under a route; the client gets it as the answer. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: { detail: Text } | Record<string, Text[]>,
  ) {
    super(`Refused with ${status}`);
  }
}

const DETAILS = {
  401: t('Giriş yapmanız gerekiyor.', 'You need to sign in.'),
  403: t('Güvenlik doğrulaması başarısız oldu.', 'The security check failed.'),
  404: t('Bulunamadı.', 'Not found.'),
  405: t('Bu yönteme izin verilmiyor.', 'This method is not allowed.'),
  429: t('Çok fazla deneme yaptınız. Lütfen daha sonra tekrar deneyin.', 'Too many attempts. Please try again later.'),
  500: t('Beklenmeyen bir hata oluştu.', 'Something went wrong.'),
};

export const failure = (status: keyof typeof DETAILS) => new Refusal(status, { detail: DETAILS[status] });

/** A 400 about the request as a whole, or about one of its fields. */
export const refusal = (message: Text, field = 'non_field_errors') => new Refusal(400, { [field]: [message] });

/** Refuses with every message that is there: `check({ email: !isEmail(email) && NO_EMAIL })`. */
export const check = (messages: Record<string, Text | false | null | undefined>) => {
  const lists = Object.entries(messages).flatMap(([field, message]) => (message ? [[field, [message]]] : []));
  if (lists.length > 0) throw new Refusal(400, Object.fromEntries(lists));
};

/** The record, or a 404. */
export const found = <Value>(value: Value | null | undefined) => {
  if (value === undefined || value === null) throw failure(404);
  return value;
};
