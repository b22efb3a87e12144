/*
 * Turns the showcase settings into one sample product card. The family picks the card component, a
 * common set of props is spread into it first, and the props that belong to that family follow.
 * Optional pieces pass through one helper that gives either the sample value or undefined, so an
 * unticked flag reaches the card as an absent prop.
 */
import type {ComponentProps} from 'react';

import {ProductCardFood} from '../../components/card/ProductCardFood';
import {ProductCardGrocery} from '../../components/card/ProductCardGrocery';
import {ProductCardMarket} from '../../components/card/ProductCardMarket';
import {bananas, burger, headphones} from '../samples';
import {type Family, type Flag, type Sizes, TEXTS} from './productSamples';

export type ProductSettings = {
  family: Family;
  sizes: Sizes;
  content: Record<Flag, boolean>;
  /** Cart, language and presses: the same for every family. */
  shared: Omit<ComponentProps<typeof ProductCardGrocery>, 'name' | 'size'>;
  /**
   * Kept apart from `shared` because the market branch alone spreads it.
   */
  favorite: Pick<ComponentProps<typeof ProductCardMarket>, 'favorite' | 'onFavoritePress'>;
};

type SampleProductProps = {
  settings: ProductSettings;
  /** Shows every optional piece, whatever is ticked. */
  complete?: boolean;
  width?: number;
};

export function SampleProduct({settings, complete = false, width}: SampleProductProps) {
  const {family, sizes, content, shared, favorite} = settings;
  const texts = TEXTS[shared.arabic ? 'ar' : 'en'];
  // The comma in `<Value,>` keeps the TSX parser from reading the type parameter as a JSX tag.
  // With `complete` false and `content.rating` false the result is undefined; with `complete` true
  // the flags are not consulted.
  const when = <Value,>(flag: Flag, value: Value) =>
    complete || content[flag] ? value : undefined;
  // `style` comes after `...shared`, so it replaces a style passed in there. Without a width it is
  // false, which React Native ignores; a width of 0 still counts, as the test is against
  // undefined.
  const common = {
    ...shared,
    discount: when('discount', {type: 'percentageDiscount', label: texts.discount} as const),
    tag: when('tag', 'bestseller' as const),
    iconBadge: when('iconBadge', 'freeDelivery' as const),
    style: width !== undefined && {width},
  };

  // The cases cover the whole Family union, so each path returns a card. A new family needs a case
  // here.
  switch (family) {
    case 'food':
      return (
        <ProductCardFood
          {...common}
          type={sizes.food}
          image={burger}
          price="49"
          oldPrice={when('oldPrice', '60')}
          name={texts.name}
          vendor={when('vendor', texts.vendor)}
          rating={when('rating', {type: 'percentage', value: '99%', count: '2'})}
          caption={when('caption', texts.caption)}
          pageCount={when('pagination', 3)}
        />
      );
    // Size 's' takes the short name, 'Banana 1kg' in English; 'm' and 'micro' take the long one.
    // Rating, caption and page count are not passed to this card.
    case 'grocery':
      return (
        <ProductCardGrocery
          {...common}
          size={sizes.grocery}
          image={bananas}
          price="49"
          oldPrice={when('oldPrice', '60')}
          name={sizes.grocery === 's' ? texts.shortName : texts.name}
          vendor={when('vendor', texts.vendor)}
        />
      );
    case 'market':
      return (
        <ProductCardMarket
          {...common}
          {...favorite}
          size={sizes.market}
          image={headphones}
          price="2 837"
          oldPrice={when('oldPrice', '3 299')}
          name={texts.marketName}
          vendor={when('vendor', texts.marketVendor)}
          rating={when('rating', {type: 'stars', value: '4.5', count: '2'})}
          pageCount={when('pagination', 3)}
        />
      );
  }
}
