/*
 * Lists, adds and removes the favourites of the signed-in user. A favourite is kept for a colour's
 * own product, so a size is traced to its colour through `pagePk`, both when it is added and when
 * a client asks which products are marked.
 */
import { productByPk } from '@/shop/catalogue/catalogue';
import { listedProduct } from '@/shop/catalogue/productJson';
import { found, refusal } from '@/shop/http/errors';
import { paged } from '@/shop/http/paging';
import { reply } from '@/shop/http/reply';
import type { Routes } from '@/shop/http/router';
import { t } from '@/shop/values/text';
import { favourites } from './favourites';

export const favouriteRoutes: Routes = {
  'GET /wishlists/favourite-products/': (context) => {
    const { run, query, signedIn } = context;
    const all = favourites(run).of(signedIn());
    // Repeated keys count once, and empty ones are dropped because `Number('')` would be 0.
    const keys = [...new Set(query.getAll('product_id'))].filter((key) => key !== '');
    const asked = keys.flatMap((key) => productByPk(Number(key)) ?? []);
    // Whoever asks about a size finds that very product in the answer, under its colour's favourite.
    const marks = all.flatMap(({ pk, product }) =>
      asked.filter(({ pagePk }) => pagePk === product.pk).map((one) => ({ pk, product: one })),
    );
    // The choice depends on the keys asked for, not on the matches: asking only about products
    // that are no favourites gives an empty list, not all favourites.
    const page = paged(context, keys.length > 0 ? marks : all, 20);
    return { ...page, results: page.results.map(({ pk, product }) => ({ pk, product: listedProduct(run, product) })) };
  },

  'POST /wishlists/favourite-products/': ({ run, signedIn, fields }) => {
    const userPk = signedIn();
    // The inner lookup finds the product that was sent, perhaps a size; the outer one finds its
    // colour's product, which is what gets stored and compared.
    const product = productByPk(productByPk(fields('json').integer('product'))?.pagePk);
    if (!product) throw refusal(t('Ürün bulunamadı.', 'The product was not found.'));
    const kept = favourites(run).of(userPk);
    if (kept.some((favourite) => favourite.product === product))
      throw refusal(t('Bu ürün zaten favorilerinizde.', 'This product is already among your favourites.'));
    return reply(201, { pk: favourites(run).add({ userPk, product }).pk, product: product.pk });
  },

  'DELETE /wishlists/favourite-products/:pk/': ({ run, signedIn, param }) => {
    favourites(run).remove(found(favourites(run).find(signedIn(), param('pk'))));
    return reply(204);
  },
};
