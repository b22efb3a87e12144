/*
 * Shows a sample product card of a chosen family, alone or in a rail, grid or list, with working
 * cart and favourite buttons. All settings live here and go down to ProductPreview as one object,
 * whose callbacks write back to the same state. Some choices limit others: the family decides
 * which sizes and content flags are offered, and the list preview exists only for horizontal food
 * cards. For this reason the preview shown is derived from the one chosen.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {ChecksRow} from '../controls/ChecksRow';
import {NumberStepper} from '../controls/NumberStepper';
import {Segmented} from '../controls/Segmented';
import {SegmentedRow} from '../controls/SegmentedRow';
import {row, StackRow} from '../controls/StackRow';
import {Playground, stageBleed} from '../Playground';
import type {ScreenProps} from '../screen';
import {ProductPreview, type Preview, PREVIEWS} from './ProductPreview';
import {FAMILIES, type Family, FIRST_SIZES, flagsOf, SIZES, type Sizes} from './productSamples';

const CART_STATES = [
  {label: 'Default', value: 'default'},
  {label: 'Min', value: 'minLimit'},
  {label: 'Max', value: 'maxLimit'},
] as const;

export function ProductCardScreen({c, arabic}: ScreenProps) {
  const [family, setFamily] = useState<Family>('food');
  // Holds one size per family, so switching family always finds a size that is valid for it.
  const [sizes, setSizes] = useState(FIRST_SIZES);
  const [chosenPreview, setPreview] = useState<Preview>('card');
  const [cartCount, setCartCount] = useState(0);
  const [cartState, setCartState] = useState<(typeof CART_STATES)[number]['value']>('default');
  const [favorite, setFavorite] = useState(false);
  // One set of flags for all families; `flagsOf` decides which of them get a check for the current
  // one.
  const [content, setContent] = useState({
    discount: true,
    oldPrice: true,
    vendor: true,
    tag: true,
    iconBadge: true,
    rating: true,
    caption: true,
    pagination: true,
    contained: false,
    stepper: true,
  });

  const hasList = family === 'food' && sizes.food === 'horizontal';
  // Falls back to the card at render time without changing the choice. If the viewer picks the
  // list and then another food type, the card is shown, and going back to "horizontal" brings the
  // list back.
  const preview = chosenPreview === 'list' && !hasList ? 'card' : chosenPreview;
  // The rail always runs past the stage's own padding, the list only while its cards are not
  // contained.
  const bleeds = preview === 'rail' || (preview === 'list' && !content.contained);

  // Resets the sizes of all families and stores the preview as shown, not as chosen, with the list
  // turned into the card. A list choice is therefore forgotten on a change of family, while rail
  // and grid carry over.
  const pickFamily = (newFamily: Family) => {
    setFamily(newFamily);
    setSizes(FIRST_SIZES);
    setPreview(preview === 'list' ? 'card' : preview);
  };
  // `Key` ties the options, the value and the new size to the same family, and the computed key
  // replaces only that family's size. It is called as a function and not used as a component,
  // because a component defined during render would be mounted anew each time.
  const sizeRow = <Key extends Family>(key: Key, label: string) => (
    <SegmentedRow<Sizes[Key]>
      label={label}
      options={SIZES[key]}
      value={sizes[key]}
      onChange={size => setSizes({...sizes, [key]: size})}
      c={c}
    />
  );

  return (
    <Playground
      c={c}
      stageStyle={bleeds && stageBleed}
      stage={
        <ProductPreview
          preview={preview}
          settings={{
            family,
            sizes,
            content,
            shared: {
              contained: content.contained,
              cartCount,
              cartStepper: content.stepper,
              cartState,
              // Adding sets the count to 1 outright; further steps go through the increment.
              onAdd: () => setCartCount(1),
              onIncrement: () => setCartCount(cartCount + 1),
              // Stops at 0, which the cart stepper shows as "Empty". `cartState` is set by hand
              // and doesn't follow from the count.
              onDecrement: () => setCartCount(Math.max(0, cartCount - 1)),
              onPress: () => {},
              arabic,
            },
            favorite: {favorite, onFavoritePress: () => setFavorite(!favorite)},
          }}
        />
      }>
      <SegmentedRow
        label="Vertical"
        options={FAMILIES}
        value={family}
        onChange={pickFamily}
        c={c}
      />
      {sizeRow(family, family === 'food' ? 'Type' : 'Size')}
      <SegmentedRow
        label="Preview"
        options={PREVIEWS.filter(({value}) => value !== 'list' || hasList)}
        value={preview}
        onChange={setPreview}
        c={c}
      />
      <StackRow label="Cart" c={c}>
        <View style={row.pair}>
          <NumberStepper
            value={cartCount}
            onChange={setCartCount}
            format={count => (count === 0 ? 'Empty' : String(count))}
            c={c}
          />
        </View>
        <Segmented stretch options={CART_STATES} value={cartState} onChange={setCartState} c={c} />
      </StackRow>
      <ChecksRow
        label="Content"
        options={flagsOf(family)}
        value={content}
        onChange={setContent}
        c={c}
        last
      />
    </Playground>
  );
}
ProductCardScreen.title = 'Product Card';
