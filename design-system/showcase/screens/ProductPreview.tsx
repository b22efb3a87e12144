/*
 * Arranges the sample product in one of four ways: a single card, a horizontally scrolling rail, a
 * grid or a vertical list. All cards in an arrangement share the same settings, and only the first
 * of several is marked `complete`. The grid is a component of its own because it has to measure
 * itself before it can size its cards.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {alignTo, startSide} from '../../components/base/sides';
import {semanticSpacing} from '../../tokens/spacing';
import {type ProductSettings, SampleProduct} from './SampleProduct';

export const PREVIEWS = [
  {label: 'Card', value: 'card'},
  {label: 'Rail', value: 'rail'},
  {label: 'Grid', value: 'grid'},
  {label: 'List', value: 'list'},
] as const;
export type Preview = (typeof PREVIEWS)[number]['value'];

const PLACES = [0, 1, 2, 3];
const GAP = semanticSpacing.component.s;

/** The sample card alone, or as a listing of the app would lay it out. */
export function ProductPreview({preview, ...props}: {preview: Preview; settings: ProductSettings}) {
  const {settings} = props;
  // The single card is aligned to the start side of the language, which also keeps it from
  // stretching across the stage; a missing `arabic` counts as false.
  if (preview === 'card') {
    return (
      <View style={{alignItems: alignTo(startSide(settings.shared.arabic ?? false))}}>
        <SampleProduct settings={settings} />
      </View>
    );
  }
  if (preview === 'grid') {
    return <Grid settings={settings} />;
  }
  const cards = PLACES.map(place => (
    <SampleProduct key={place} settings={settings} complete={place === 0} />
  ));
  return preview === 'list' ? (
    <View style={styles.list}>{cards}</View>
  ) : (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.rail}>
      {cards}
    </ScrollView>
  );
}

/**
 * Fits two cards to a row by measuring the container, except for the small sizes, which keep their
 * own width and wrap as they fit.
 */
function Grid({settings}: {settings: ProductSettings}) {
  const [width, setWidth] = useState(0);
  const {family, sizes} = settings;
  const size = sizes[family];
  const isTight = size === 'verticalS' || size === 's';
  // The width is 0 until the first layout, and (0 - GAP) / 2 would be negative, so the first
  // render leaves the cards their own width. Later, a container of 343 with a gap of 8 would give
  // floor(335 / 2) = 167: two cards and the gap take 342 and fit, while rounding up to 168 would
  // need 344 and wrap the second card.
  const keepsItsWidth = isTight || size === 'micro' || width === 0;
  return (
    <View
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      style={[styles.grid, isTight && styles.tightGrid]}>
      {PLACES.map(place => (
        <SampleProduct
          key={place}
          settings={settings}
          complete={place === 0}
          width={keepsItsWidth ? undefined : Math.floor((width - GAP) / 2)}
        />
      ))}
    </View>
  );
}

/**
 * The grid's gap has to stay the same GAP that the card width is computed from, or two cards may
 * no longer fit a row. `tightGrid` can override it because the cards in it are never given a
 * computed width.
 */
const styles = StyleSheet.create({
  list: {gap: semanticSpacing.layout.s},
  rail: {
    gap: GAP,
    paddingHorizontal: semanticSpacing.layout.s,
    paddingVertical: semanticSpacing.component['2xs'],
  },
  grid: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: GAP},
  tightGrid: {gap: semanticSpacing.component['2xs']},
});
