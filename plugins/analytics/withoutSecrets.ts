import type { Filter } from '@/framework/containers/productList/query';
import { isTrackingParameter } from '@/framework/core/http/isTrackingParameter';
import { isIgnoredUrl, parse } from '@/framework/core/navigation/deepLink/parsing';
import { ServiceContainer } from '@/framework/core/serviceContainer';

const holdsEmail = (text: string) => /@|%40/.test(text);

/** Below "users/" a path may hold the token that renews a password. Those of the orders hold none. */
const ACCOUNT_PATH = /^((?:.*?\/)?users\/)(?!orders(?:\/|$)).+/s;

/** The way back from the fast sign-in brings a code that signs the shopper in. */
const isFastSignIn = (link: string) =>
  isIgnoredUrl(parse(link), [parse(ServiceContainer.get('integrationMaps').urls.ZUVENTA_LOGIN_REDIRECT)]);

/** A link as outside services and the log may have it: campaigns still count, but nobody can take an account over. */
export const withoutSecrets = (link: string) => {
  const [, path = '', query, fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(.*)/s.exec(link) ?? [];
  const isSecret = ACCOUNT_PATH.test(path) || isFastSignIn(link);
  const parameters = query
    ?.split('&')
    .filter((parameter) => !holdsEmail(parameter) && (!isSecret || isTrackingParameter(parameter.replace(/=.*/s, ''))));
  return path.replace(ACCOUNT_PATH, '$1') + (parameters?.length ? `?${parameters.join('&')}` : '') + (isSecret ? '' : fragment);
};

/** A list opened by a link has taken over its query as filters. */
export const withoutEmails = (filters: readonly Filter[]) =>
  filters.filter(
    (filter) =>
      !Object.values(filter)
        .flat()
        .some((value) => holdsEmail(String(value))),
  );
