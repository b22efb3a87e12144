import {semanticSpacing} from '../../../tokens/spacing';
import {endSide, offsetFrom} from '../../base/sides';
import {FavoriteButton} from '../FavoriteButton';
import {FAVORITE_HIT_SIZE} from '../FavoriteHeart';
import type {VendorCardProps} from './vendorCardProps';

// The disc under the heart is smaller than its square: so far in, it lines up with the other marks.
const inset = semanticSpacing.component.xs;
// The heart is smaller than its square: so far out, the drawing itself ends with the card.
const overhang = semanticSpacing.component.xs;

/** What a title beside the overhanging heart keeps clear at its end. */
export function heartRoom({onFavoritePress}: VendorCardProps): number {
  return onFavoritePress ? FAVORITE_HIT_SIZE - overhang : 0;
}

type Props = {
  card: VendorCardProps;
  /** Over the photograph, within its corner; else at the card's own corner. */
  onPhoto?: boolean;
};

export function CardHeart({card, onPhoto = false}: Props) {
  const {favorite, onFavoritePress, arabic = false} = card;
  const distance = onPhoto ? inset : -overhang;
  return (
    onFavoritePress && (
      <FavoriteButton
        overlay={onPhoto}
        favorite={favorite}
        hitSlop={semanticSpacing.component['2xs']}
        onPress={onFavoritePress}
        style={{position: 'absolute', top: distance, ...offsetFrom(endSide(arabic), distance)}}
      />
    )
  );
}
