/*
 * Puts the discount badge in one of two corners of a cover, mirrored for Arabic, and draws nothing
 * without a discount.
 */
import {BadgePill} from '../../badge/BadgePill';
import {resolveBadgeSlot} from './badgeSlot';
import type {ProductCardProps} from './cardProps';
import {badgePillAnchor} from './geometry';

type Props = {card: ProductCardProps; position: 'bottomStart' | 'topEnd'};

export function DiscountPill({card: {discount, arabic = false}, position}: Props) {
  const badge = resolveBadgeSlot(discount);
  return (
    badge && <BadgePill {...badge} arabic={arabic} style={badgePillAnchor(position, arabic)} />
  );
}
