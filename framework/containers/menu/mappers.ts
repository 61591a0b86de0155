import { ruleEngine } from '@/framework/containers/shared/rules';
import { keySelectorMapper, read, readFields } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { Category, Menu } from './records';

export class MenuMappers {
  protected readonly $menu = ServiceContainer.get('integrationMaps').menu;

  menuMapper(body: Json): Menu {
    return { menu: this.categoriesMapper(read(body, this.$menu.MENU_LIST, [])) };
  }

  categoriesMapper(entries: Json[]): Category[] {
    const { CATEGORY, FILTER, REDUCE } = this.$menu;
    return ruleEngine
      .collection(entries, FILTER)
      .filter((entry) => this.isVisible(entry))
      .map((entry) => {
        const category = readFields(entry, CATEGORY, {
          label: 'LABEL',
          level: 'LEVEL',
          url: 'URL',
          parentPk: 'PARENT_PK',
          pk: 'PK',
          id: 'ID',
          image: 'IMAGE',
          twin: 'TWIN',
        });
        return {
          ...category,
          level: REDUCE ? category.level - REDUCE : category.level,
          extraData: keySelectorMapper(entry, CATEGORY.EXTRA_DATA),
        };
      });
  }

  /** The editors' switch is the text "t". Without a switch, every entry that is a category of the catalogue shows. */
  private isVisible(entry: Json) {
    const { VISIBLE_ATTRIBUTE, VISIBLE_CONDITION, ID } = this.$menu.CATEGORY;
    return read(entry, VISIBLE_ATTRIBUTE) ? read(entry, VISIBLE_CONDITION) === 't' : Boolean(read(entry, ID));
  }
}
