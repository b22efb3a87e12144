import type {ComponentProps} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import type {BadgeIconProps} from '../../badge/BadgeIcon';
import type {BadgePillType} from '../../badge/BadgePill';
import type {BadgeTextType} from '../../badge/BadgeText';
import type {PhotoSource} from '../../base/Photo';
import type {Rating} from '../../price/Rating';
import type {StepperState} from '../../stepper/Stepper';
import type {BadgeSlot} from './badgeSlot';
import type {CartControlProps} from './CartControl';

/** What all product cards take. */
export type ProductCardProps = {
  image?: PhotoSource;
  price?: string;
  /** The former price, struck through; none when empty. */
  oldPrice?: string;
  currency?: string;
  name: string;
  vendor?: string;
  discount?: BadgeSlot<BadgePillType>;
  tag?: BadgeSlot<BadgeTextType>;
  iconBadge?: BadgeIconProps['type'];
  /** Draws the card on a plate of its own. */
  contained?: boolean;
  cartCount?: number;
  /** Whether a tap on the basket opens a stepper; without it every tap adds. */
  cartStepper?: boolean;
  cartState?: StepperState;
  onAdd?: () => void;
  onIncrement?: () => void;
  onDecrement?: () => void;
  onPress?: () => void;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What the cards of reviewed products with several photographs take besides. */
export type ReviewedCardProps = ProductCardProps & {
  rating?: Pick<ComponentProps<typeof Rating>, 'type' | 'value' | 'count'>;
  /** Number of photographs; dots are drawn for more than one. */
  pageCount?: number;
  page?: number;
};

export function cartControlProps(card: ProductCardProps): CartControlProps {
  return {
    count: card.cartCount,
    stepper: card.cartStepper,
    state: card.cartState,
    onAdd: card.onAdd,
    onIncrement: card.onIncrement,
    onDecrement: card.onDecrement,
    arabic: card.arabic,
  };
}
