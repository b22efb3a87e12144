/*
 * Holds the sample data for the product cards: families, sizes, optional pieces and texts in two
 * languages. The types are derived from or tied to these lists, so a family or flag added in one
 * place has to be filled in elsewhere before the code compiles.
 */
import type {Option} from '../controls/options';

export const FAMILIES = [
  {label: 'Food', value: 'food'},
  {label: 'Grocery', value: 'grocery'},
  {label: 'Market', value: 'market'},
] as const;
export type Family = (typeof FAMILIES)[number]['value'];

/** The size chosen for each family. */
export type Sizes = {
  food: 'vertical' | 'verticalS' | 'horizontal' | 'micro';
  grocery: 'm' | 's' | 'micro';
  market: 'l' | 'micro';
};
/**
 * The starting size of each family, which is also the first entry of its list in SIZES.
 */
export const FIRST_SIZES: Sizes = {food: 'vertical', grocery: 'm', market: 'l'};

/**
 * `as const` keeps the value as the literal 'micro', so this one option fits the size union of all
 * three families.
 */
const MICRO = {label: 'Micro', value: 'micro'} as const;
/**
 * The mapped type ties each list to its own family: 's' is accepted under `grocery` but is a type
 * error under `market`.
 */
export const SIZES: {[Key in Family]: readonly Option<Sizes[Key]>[]} = {
  food: [
    {label: 'Vertical', value: 'vertical'},
    {label: 'Vertical S', value: 'verticalS'},
    {label: 'Horizontal', value: 'horizontal'},
    MICRO,
  ],
  grocery: [{label: 'M', value: 'm'}, {label: 'S', value: 's'}, MICRO],
  market: [{label: 'L', value: 'l'}, MICRO],
};

/**
 * The order here is the order of the options that `flagsOf` returns. The values form the Flag
 * union, by which ticks are stored.
 */
const FLAGS = [
  {label: 'Discount', value: 'discount'},
  {label: 'Old price', value: 'oldPrice'},
  {label: 'Vendor', value: 'vendor'},
  {label: 'Text badge', value: 'tag'},
  {label: 'Icon badge', value: 'iconBadge'},
  {label: 'Rating', value: 'rating'},
  {label: 'Caption', value: 'caption'},
  {label: 'Dots', value: 'pagination'},
  {label: 'Contained', value: 'contained'},
  {label: 'Stepper opens', value: 'stepper'},
] as const;
export type Flag = (typeof FLAGS)[number]['value'];

/**
 * Lists what to leave out, so a new flag is offered for all families until it is named here.
 */
const NOT_OFFERED: Record<Family, readonly Flag[]> = {
  food: [],
  grocery: ['rating', 'caption', 'pagination'],
  market: ['caption'],
};

/**
 * Of the ten flags, food keeps all, grocery seven and market nine. This narrows the options and
 * doesn't clear ticks already stored.
 */
export function flagsOf(family: Family) {
  return FLAGS.filter(flag => !NOT_OFFERED[family].includes(flag.value));
}

/**
 * The two languages hold the same keys, so a reader can pick one at run time. `shortName` is for
 * the small grocery card.
 */
export const TEXTS = {
  en: {
    name: 'Crispy Bacon Chicken Cheeseburger with BBQ Sauce',
    shortName: 'Banana 1kg',
    marketName: 'Aurivo Q45 Wireless Over-Ear Noise Cancelling Headphones with Microphone, Tan',
    vendor: 'Burger Barn',
    marketVendor: 'Soundyard',
    caption: 'Sink your teeth into this crispy bacon chicken cheeseburger with melted cheddar',
    discount: '-25%',
  },
  ar: {
    name: 'برغر الدجاج المقرمش مع لحم البقر وصلصة الباربكيو',
    shortName: 'موز ١ كجم',
    marketName: 'سماعات أوريفو Q45 اللاسلكية فوق الأذن بخاصية عزل الضوضاء',
    vendor: 'برغر بارن',
    marketVendor: 'ساوند يارد',
    caption: 'استمتع بألذ برغر دجاج مقرمش مع جبنة الشيدر الذائبة وصلصة الباربكيو',
    discount: '-25%',
  },
};
