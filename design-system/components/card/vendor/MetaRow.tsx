import {StyleSheet, View} from 'react-native';

import {Clock} from '../../../icons/Clock';
import {Star} from '../../../icons/Star';
import {useColors} from '../../../theme/useColors';
import {semanticSize} from '../../../tokens/size';
import {semanticSpacing} from '../../../tokens/spacing';
import {typography} from '../../../tokens/typography';
import {BadgePill} from '../../badge/BadgePill';
import {FadingText} from '../../base/FadingText';
import {FixedText} from '../../base/FixedText';
import {rowFrom, startSide, textStyle} from '../../base/sides';
import type {VendorCardProps} from './vendorCardProps';

type Props = {
  card: VendorCardProps;
  ad?: boolean;
  cuisinesInline?: boolean;
  price?: boolean;
  /** Whether the delivery time has a clock; a scheduled one always has. */
  clock?: boolean;
  priceBeforeRating?: boolean;
  timeOnly?: boolean;
  noTime?: boolean;
};

/** The facts of a vendor on one line. */
export function MetaRow({
  card,
  ad = false,
  cuisinesInline = false,
  price = false,
  clock = true,
  priceBeforeRating = false,
  timeOnly = false,
  noTime = false,
}: Props) {
  const colors = useColors();
  const {state, cuisines, rating, arabic = false} = card;
  const direction = rowFrom(startSide(arabic));
  const medium = typography.bodyS.medium[arabic ? 'ar' : 'en'];
  const priceLevel = price && <PriceLevel card={card} />;

  return (
    <View style={[styles.row, timeOnly && styles.tight, direction]}>
      {!noTime && <DeliveryTime card={card} clock={clock} />}
      {priceBeforeRating && priceLevel}
      {!timeOnly && state !== 'new' && Boolean(rating) && (
        <View style={[styles.cell, direction]}>
          <Star size={semanticSize.icon.s} color={colors['text/base']} />
          <FixedText style={[medium, {color: colors['text/base']}]}>{rating}</FixedText>
        </View>
      )}
      {ad && card.ad && <BadgePill type="ad" arabic={arabic} style={styles.pill} />}
      {!priceBeforeRating && priceLevel}
      {cuisinesInline && cuisines && (
        <FadingText
          text={cuisines}
          textStyle={[medium, textStyle(arabic), {color: colors['text/secondary']}]}
          arabic={arabic}
          fadeColor={colors['surface/base']}
          style={styles.rest}
        />
      )}
    </View>
  );
}

/** When the order comes: soon, or at the time it is scheduled for. */
function DeliveryTime({card, clock}: {card: VendorCardProps; clock: boolean}) {
  const colors = useColors();
  const {state, deliveryTime, scheduleText, arabic = false} = card;
  const isScheduled = state === 'scheduleDelivery';
  const text = isScheduled ? scheduleText : deliveryTime;
  if (state === 'closed' || !text) {
    return null;
  }
  const {bold, medium} = typography.bodyS;
  return (
    <View style={[styles.cell, rowFrom(startSide(arabic))]}>
      {(clock || isScheduled) && (
        <Clock
          size={semanticSize.icon.s}
          color={colors[isScheduled ? 'icon/warning' : 'text/base']}
        />
      )}
      <FixedText
        numberOfLines={1}
        style={[
          (isScheduled ? bold : medium)[arabic ? 'ar' : 'en'],
          {color: colors[isScheduled ? 'text/warning' : 'text/base']},
        ]}>
        {text}
      </FixedText>
    </View>
  );
}

function PriceLevel({card: {priceLevel = 0, arabic}}: {card: VendorCardProps}) {
  const colors = useColors();
  return (
    priceLevel > 0 && (
      <FixedText
        style={[typography.bodyS.medium[arabic ? 'ar' : 'en'], {color: colors['text/base']}]}>
        {'$'.repeat(priceLevel)}
      </FixedText>
    )
  );
}

const {component} = semanticSpacing;

const styles = StyleSheet.create({
  row: {alignSelf: 'stretch', alignItems: 'center', gap: component.xs},
  tight: {gap: component['2xs']},
  cell: {alignItems: 'center', gap: component['3xs']},
  pill: {alignSelf: 'center'},
  rest: {flex: 1},
});
