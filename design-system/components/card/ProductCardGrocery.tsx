import {CardFacts} from './parts/CardFacts';
import {CardHeading} from './parts/CardHeading';
import type {ProductCardProps} from './parts/cardProps';
import {MicroCard} from './parts/MicroCard';
import {SmallCard} from './parts/SmallCard';
import {VerticalCard} from './parts/VerticalCard';

type ProductCardGroceryProps = ProductCardProps & {size?: 'm' | 's' | 'micro'};

/** A packed product: shown whole, on a square cover. */
export function ProductCardGrocery({size = 'm', ...card}: ProductCardGroceryProps) {
  switch (size) {
    case 'micro':
      return <MicroCard {...card} />;
    case 's':
      return <SmallCard card={card} fit="contain" />;
    case 'm':
    default:
      return (
        <VerticalCard card={card} fit="contain">
          <CardHeading card={card} priceSize="m" />
          <CardFacts card={card} ratingType="stars" />
        </VerticalCard>
      );
  }
}
