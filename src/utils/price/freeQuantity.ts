import {isOn} from '@/utils/isOn';

import type {Line} from './line';

/** These kinds of promotion give one unit for every one, two or three that are bought. */
const BUY_X_GET_X = [1, 2, 3];

export function GetFreeQuantity({promotion_type_id, quantity}: Line): number {
  const bought = Number(promotion_type_id);
  return BUY_X_GET_X.includes(bought) ? Math.floor((Number(quantity) || 0) / bought) : 0;
}

export const isBxGx = (line: Line) => isOn(line.has_promotion) && GetFreeQuantity(line) > 0;
