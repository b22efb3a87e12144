import {FoodRow} from './FoodRow';
import {CardFacts} from './parts/CardFacts';
import {CardHeading} from './parts/CardHeading';
import type {ReviewedCardProps} from './parts/cardProps';
import {MicroCard} from './parts/MicroCard';
import {SmallCard} from './parts/SmallCard';
import {VerticalCard} from './parts/VerticalCard';

type ProductCardFoodProps = ReviewedCardProps & {
  type?: 'vertical' | 'verticalS' | 'horizontal' | 'micro';
  /** Only the horizontal card has room for it. */
  caption?: string;
};

/** A dish: for rails and grids, tight grids, lists, or next to nothing but its picture. */
export function ProductCardFood({type = 'vertical', ...card}: ProductCardFoodProps) {
  switch (type) {
    case 'micro':
      return <MicroCard {...card} />;
    case 'verticalS':
      return <SmallCard card={card} />;
    case 'horizontal':
      return <FoodRow {...card} />;
    case 'vertical':
    default:
      return (
        <VerticalCard card={card}>
          <CardHeading card={card} priceSize="m" />
          <CardFacts card={card} ratingType="percentage" />
        </VerticalCard>
      );
  }
}
