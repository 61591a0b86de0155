/** One visible entry of the menu. The list is flat: an entry's children are those whose `parentPk` is its `pk`. */
export interface Category {
  label: string;
  /** 0 for the top entries. */
  level: number;
  /** The product list that it opens. */
  url: string;
  parentPk?: number | null;
  pk: number;
  /** The category of the catalogue, as lists are filtered by it. */
  id?: number;
  image?: string | null;
  twin?: string | null;
  extraData: object;
}

export interface Menu {
  menu: Category[];
}

export interface CategoryImpression {
  label: string;
  /** The entry's `pk`. */
  id: number;
  type: 'mainCategory' | 'subCategory';
  /** For a sub-category. */
  categoryLabel?: string;
}
