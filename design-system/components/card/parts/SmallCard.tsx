/*
 * Fills the small vertical card with a price, a name and a tag. The frame supplies the cover,
 * press handling and cart control; the texts chosen here become its children.
 */
import {useColors} from '../../../theme/useColors';
import {TagText} from './CardFacts';
import {CardPrice} from './CardPrice';
import type {ProductCardProps} from './cardProps';
import {ProductName} from './ProductTexts';
import {VerticalCard} from './VerticalCard';

/** For tight grids: no more than price, name and tag. */
export function SmallCard({card, fit}: {card: ProductCardProps; fit?: 'cover' | 'contain'}) {
  const colors = useColors();
  return (
    <VerticalCard small card={card} fit={fit}>
      <CardPrice card={card} size="s" />
      <ProductName
        name={card.name}
        size="xs"
        arabic={card.arabic}
        fadeColor={colors['surface/base']}
        style={stretched}
      />
      <TagText card={card} />
    </VerticalCard>
  );
}

/**
 * The const assertion keeps the literal type, which a style prop demands where a plain string
 * would be refused.
 */
const stretched = {alignSelf: 'stretch'} as const;
