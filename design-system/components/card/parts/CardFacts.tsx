/*
 * Draws the rating, tag and icon badge of a product, leaving out whatever the card lacks. The
 * rating and tag share a row, and the icon goes before or after that row. The tag can also be
 * drawn alone, for cards that show no rating.
 */
import {StyleSheet, View} from 'react-native';

import {semanticSpacing} from '../../../tokens/spacing';
import {BadgeIcon} from '../../badge/BadgeIcon';
import {BadgeText} from '../../badge/BadgeText';
import {alignTo, startSide} from '../../base/sides';
import {Rating} from '../../price/Rating';
import {resolveBadgeSlot} from './badgeSlot';
import type {ReviewedCardProps} from './cardProps';
import {styles as cardStyles} from './geometry';

type RatingRowProps = {
  card: ReviewedCardProps;
  /** For a rating that does not name its own type. */
  ratingType: 'stars' | 'percentage';
};

export function RatingRow({card: {rating, tag, arabic}, ratingType}: RatingRowProps) {
  // An empty row would still count as a child of the block, whose gap would then leave a space
  // beside the icon.
  if (!rating && !tag) {
    return null;
  }
  return (
    <View style={styles.row}>
      {rating && (
        <Rating
          type={rating.type ?? ratingType}
          value={rating.value}
          count={rating.count}
          arabic={arabic}
        />
      )}
      <TagText card={{tag, arabic}} />
    </View>
  );
}

export function TagText({card: {tag, arabic}}: {card: Pick<ReviewedCardProps, 'tag' | 'arabic'>}) {
  // A bare type becomes an object with that type, while a missing tag stays undefined and draws
  // nothing.
  const badge = resolveBadgeSlot(tag);
  return badge && <BadgeText {...badge} arabic={arabic} style={cardStyles.shrinkable} />;
}

/** What speaks for the product below its name: rating, tag and icon badge. */
export function CardFacts({
  card,
  ratingType,
  iconFirst = false,
}: RatingRowProps & {iconFirst?: boolean}) {
  const {rating, tag, iconBadge, arabic = false} = card;
  // Repeats the row's check with the icon added: with an icon alone the block is drawn, and the
  // row inside it returns null.
  if (!rating && !tag && !iconBadge) {
    return null;
  }
  // Built once and placed in one of two spots, so exactly one of the conditions below draws it.
  const icon = iconBadge && <BadgeIcon type={iconBadge} arabic={arabic} />;
  return (
    <View style={[styles.block, {alignItems: alignTo(startSide(arabic))}]}>
      {iconFirst && icon}
      <RatingRow card={card} ratingType={ratingType} />
      {!iconFirst && icon}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: semanticSpacing.component['2xs']},
  block: {alignSelf: 'stretch', gap: semanticSpacing.component['2xs']},
});
