import {fact, shownText} from './common';
import {productFields, withProductIds} from './product';
import {
  boolean,
  converted,
  flag,
  list,
  money,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
} from './shape';

/** The `parentGroupId` of a group that hangs under no other. */
export const TOP_LEVEL = '-1';

/** How a group draws its options. Only a stepper holds more than one unit of an option. */
export enum OptionDesign {
  TILES = 1,
  RADIO_ROWS = 2,
  CHECK_ROWS = 3,
  STEPPER_ROWS = 4,
}

/** The customer's marks. A reply has none; the product page sets them and cart lines keep them. */
const marks = {added: boolean, quantity: number};

export const option = record({
  id: number,
  english_name: shownText,
  name_ar: text,
  /** Of one unit. */
  price: orElse(money, 0),
  /** Child groups name it as their `parentItemId`. */
  pos_id: text,
  ...marks,
});
export type Option = Read<typeof option>;

export const optionGroup = record({
  id: number,
  english_name: shownText,
  name_ar: text,
  /** 0: the group is optional. */
  min_selection: orElse(number, 0),
  /** 0 hides the group. */
  max_selection: number,
  /** So many of the chosen options are free: the dearest ones. */
  free_selection: orElse(number, 0),
  /** An `OptionDesign`. */
  DesignType: number,
  pos_id: text,
  /** The `pos_id` of the group above, or `TOP_LEVEL`. */
  parentGroupId: orElse(text, TOP_LEVEL),
  /** The `pos_id` of the option that opens this group. */
  parentItemId: text,
  disable_default_selection: flag,
  promotion_include_options: boolean,
  showParentLabel: boolean,
  options: orElse(list(option), []),
});
export type OptionGroup = Read<typeof optionGroup>;

/** A paid add-on, or an ingredient that can be left out. */
export const extra = record({
  id: number,
  name_english: shownText,
  name: text,
  name_ar: text,
  price: orElse(money, 0),
  ...marks,
});
export type Extra = Read<typeof extra>;

/** What goes to a cart or into an order says of every entry whether it is chosen. */
export type PickedOption = Option & {added: boolean; quantity: number};
export type PickedGroup = Omit<OptionGroup, 'options'> & {options: PickedOption[]};
export type PickedExtra = Extra & {added: boolean};

/** The choices of one cart line. */
export const choices = record({
  optionList: orElse(list(optionGroup), []),
  adonsList: orElse(list(extra), []),
  removeList: orElse(list(extra), []),
});
export type Choices = Read<typeof choices>;

/** The greeting on a cup. With both texts empty it is no sticker. */
export const customSticker = record({display_name: shownText, message: shownText});
export type CustomSticker = Read<typeof customSticker>;

export const payLaterWidget = record({
  title: shownText,
  subtitle: text,
  icon: text,
  sheet: record({
    icon: text,
    title: shownText,
    schedule: orElse(list(fact), []),
    terms_title: text,
    terms: orElse(list(text), []),
    button_text: text,
    footer: record({text: shownText, link_text: text, link_url: text}),
  }),
});
export type PayLaterWidget = Read<typeof payLaterWidget>;

/** With a `link` the picture stands for the video at that address. */
export const productMedium = record({banner_url: needed(text), link: text});
export type ProductMedium = Read<typeof productMedium>;

export const productDetails = converted(
  record({
    ...productFields,
    productImageList: orElse(list(productMedium), []),
    imageBanner: text,
    has_custom_sticker: boolean,
    options: orElse(list(optionGroup), []),
    addons: orElse(list(extra), []),
    removes: orElse(list(extra), []),
    pay_later_widget: payLaterWidget,
  }),
  found => {
    const choices = [...found.options, ...found.addons, ...found.removes];
    found.has_options ??= choices.length > 0 ? 1 : 0;
    return withProductIds(found);
  },
);
export type ProductDetails = Read<typeof productDetails>;
