import { withoutSecrets } from '@/plugins/analytics/withoutSecrets';
import { openCore } from '@/tests/support/core';

beforeAll(() => void openCore());
afterAll(() => jest.restoreAllMocks());

const SHOP = 'https://www.shop.example';
const RESET = 'users/password/reset/confirm/X/T/';

test.each([
  ['a link that renews a password', `${SHOP}/${RESET}?adj_t=a&email=b%40c.d`, `${SHOP}/users/?adj_t=a`],
  ['its scheme in capitals', `HTTPS://WWW.SHOP.EXAMPLE/${RESET}`, 'HTTPS://WWW.SHOP.EXAMPLE/users/'],
  ['plain http', `http://www.shop.example/${RESET}#T`, 'http://www.shop.example/users/'],
  ["the app's own scheme", `dozovarare://${RESET}?next=T`, 'dozovarare://users/'],
  [
    'the way back from the fast sign-in',
    'dozovarare://zuventa/mobile/login/callback/?code=T&state=T#T',
    'dozovarare://zuventa/mobile/login/callback/',
  ],
  ['an e-mail address in a campaign', `${SHOP}/kadin/?a=1&utm_content=b@c.d&b=%zz#c`, `${SHOP}/kadin/?a=1&b=%zz#c`],
  ['only an e-mail address', `${SHOP}/kadin/?mail=b%40c.d`, `${SHOP}/kadin/`],
  ['the orders', `${SHOP}/users/orders/?utm_source=mail`],
  ['a single order', `${SHOP}/users/orders/12/?a=%C4%B1&&b`],
  ['a page that quotes an account path', `${SHOP}/giris/?next=/users/profile/`],
  ['a link without a query', 'product://elbise-1?'],
])('%s', (_, link, expected = link) => expect(withoutSecrets(link)).toBe(expected));
