import type {Words} from '@dev-backend/words';

import type {LanguageId} from '@/constants/enumerations';
import {type Extra, OptionDesign, type OptionGroup, TOP_LEVEL} from '@/records/productDetails';

/** Name, Arabic name and price of an option, an add-on or a removal. */
export type Entry = readonly [english: string, arabic: string, price?: number];

export type TownGroup = Partial<Omit<OptionGroup, 'options'>> & {
  name: Words;
  entries: Entry[];
  /** The groups that open under an entry, by its English name. */
  opens?: Record<string, TownGroup[]>;
};

export type TownChoices = {groups?: TownGroup[]; addons?: Entry[]; removes?: Entry[]};

type Rules = Omit<TownGroup, 'name' | 'entries'>;

/** Exactly one of the entries. */
export const oneOf = (name: Words, entries: Entry[], rules: Rules = {}): TownGroup => ({
  name,
  entries,
  min_selection: 1,
  max_selection: 1,
  DesignType: OptionDesign.RADIO_ROWS,
  ...rules,
});

/** None to `most` of the entries. */
export const upTo = (
  most: number,
  name: Words,
  entries: Entry[],
  rules: Rules = {},
): TownGroup => ({
  name,
  entries,
  min_selection: 0,
  max_selection: most,
  DesignType: OptionDesign.CHECK_ROWS,
  ...rules,
});

/**
 * The choices as the app gets them: one flat list with each child group after its parent. Ids count
 * up from 100 times the product's. What several groups offer has one id, as in the operator's data.
 */
export function choiceLists(productId: number, choices: TownChoices, language: LanguageId) {
  let lastId = productId * 100;
  const nextId = () => (lastId += 1);
  const idsOfNames: Record<string, number> = {};

  function flatten(group: TownGroup, parentGroupId = TOP_LEVEL, parentItemId = ''): OptionGroup[] {
    const {name, entries, opens, ...rules} = group;
    const id = nextId();
    const pos_id = `g${id}`;
    const options = entries.map(entry => {
      const own = nextId();
      const id = (idsOfNames[entry[0]] ??= own);
      const english_name = entry[language];
      return {id, english_name, name_ar: entry[1], price: entry[2] ?? 0, pos_id: `o${own}`};
    });
    const children = entries.flatMap(([english], index) =>
      (opens?.[english] ?? []).flatMap(child => flatten(child, pos_id, options[index]?.pos_id)),
    );
    const record: OptionGroup = {
      min_selection: 0,
      free_selection: 0,
      disable_default_selection: 0,
      promotion_include_options: false,
      showParentLabel: false,
      ...rules,
      id,
      english_name: name[language],
      name_ar: name[1],
      pos_id,
      parentGroupId,
      parentItemId,
      options,
    };
    return [record, ...children];
  }

  const extra = (entry: Entry): Extra => ({
    id: nextId(),
    name_english: entry[language],
    name_ar: entry[1],
    price: entry[2] ?? 0,
  });
  return {
    options: (choices.groups ?? []).flatMap(group => flatten(group)),
    addons: (choices.addons ?? []).map(extra),
    removes: (choices.removes ?? []).map(extra),
  };
}
