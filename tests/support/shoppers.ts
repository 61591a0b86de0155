/** The demonstration shop's full account. */
export const AYSE = 'ayse.demir@example.com';
/** Its new account: no orders, addresses or favourites. */
export const MEHMET = 'mehmet.kaya@example.com';
export const PASSWORD = 'Shop.1234';
