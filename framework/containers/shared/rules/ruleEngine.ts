import { copyRecord } from '@/framework/core/container/records';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { compile } from './compile';
import { variablesOf } from './variables';

export interface CollectionRule {
  command: string;
  /** Name in the command → dotted path in the item, or in the store when it begins like "$state.". */
  variables?: Readonly<Record<string, string>>;
}

export interface MapRule extends CollectionRule {
  /** The field of the record that receives the command's value. */
  field: string;
}

const storeState = (): object => (ServiceContainer.has('store') ? ServiceContainer.get('store').getState() : {});

/** Lists of rules and of items end at their first empty entry. */
const untilEmpty = <Entry>(list: readonly Entry[]) => {
  const end = list.findIndex((entry) => !entry);
  return end < 0 ? list : list.slice(0, end);
};

/** Lets the integration maps filter the shop's lists and compute fields of records, without new code. */
export const ruleEngine = {
  /** The items for which every command gives exactly `true`. A faulty rule throws. */
  collection<Item extends object>(items: Item[] = [], rules: readonly CollectionRule[] = []): Item[] {
    const state = storeState();
    return untilEmpty(rules).reduce(
      (kept, { command, variables }) =>
        untilEmpty(kept).filter((item) => compile(command, variablesOf(item, state, variables)) === true),
      items,
    );
  },

  /** Writes each command's value into the record itself. After a faulty rule it gives a copy of the record as it was. */
  map<Fields extends object>(record = {} as Fields, rules: readonly MapRule[] = []): Fields {
    if (!rules.length) return record;
    const untouched = copyRecord(record, {});
    try {
      const state = storeState();
      for (const { field, command, variables } of untilEmpty(rules)) {
        Object.assign(record, { [field]: compile(command, variablesOf(record, state, variables)) });
      }
      return record;
    } catch {
      return untouched;
    }
  },
};
