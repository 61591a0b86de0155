/*
 * Turns the category tree into a flat menu, where each entry points to its parent by pk. `levels`
 * counts from the top: 3 keeps categories with 0, 1 or 2 ancestors.
 */
import { CATEGORIES, type Category, parentOf } from './categories';

const WEB_ONLY = '/indirim/siteye-ozel/';
/** Nobody has said whether the app shows it; its category decides. */
const UNMARKED = '/kadin/etek/';

/**
 * Keeps an entry's pk apart from its category's id: category 7 has entry 1007. `parent_pk` must go
 * through here too, or entries wouldn't find their parents.
 */
const entryPk = ({ id }: Category) => 1000 + id;

export const menu = (levels: number) =>
  CATEGORIES.filter(({ ancestors }) => ancestors.length < levels).map((category) => {
    const { id, name, url, ancestors, picture } = category;
    const parent = parentOf(category);
    return {
      pk: entryPk(category),
      parent_pk: parent ? entryPk(parent) : null,
      level: ancestors.length,
      label: name,
      url,
      extra_context: {
        attributes: {
          category_id: id,
          visible_on_mobile_app: url === UNMARKED ? undefined : { value: url === WEB_ONLY ? 'f' : 't' },
          qel_images: picture && { kwargs: { value: { image: { url: picture } } } },
          corporate_images: picture && [{ kwargs: { value: { is_twin: { value: 'f' } } } }],
        },
      },
    };
  });
