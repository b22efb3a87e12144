import {FavoriteButton} from './FavoriteButton';
import {CardFacts} from './parts/CardFacts';
import {CardHeading} from './parts/CardHeading';
import type {ReviewedCardProps} from './parts/cardProps';
import {CARD_GEO, favoriteAnchor} from './parts/geometry';
import {MicroCard} from './parts/MicroCard';
import {VerticalCard} from './parts/VerticalCard';

type ProductCardMarketProps = ReviewedCardProps & {
  size?: 'l' | 'micro';
  favorite?: boolean;
  /** The heart is there only with this; the caller flips `favorite`. */
  onFavoritePress?: () => void;
};

/** A marketplace product, shown whole on a tall cover. */
export function ProductCardMarket({
  size = 'l',
  favorite,
  onFavoritePress,
  ...card
}: ProductCardMarketProps) {
  if (size === 'micro') {
    return <MicroCard {...card} />;
  }
  return (
    <VerticalCard
      card={card}
      ratio={1 / CARD_GEO.portraitRatio}
      fit="contain"
      favorite={
        onFavoritePress && (
          <FavoriteButton
            overlay
            favorite={favorite}
            onPress={onFavoritePress}
            style={favoriteAnchor(card.arabic ?? false)}
          />
        )
      }>
      <CardHeading card={card} priceSize="l" />
      <CardFacts iconFirst card={card} ratingType="stars" />
    </VerticalCard>
  );
}
