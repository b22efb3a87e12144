import {useEffect, useState} from 'react';
import {shallowEqual} from 'react-redux';

import {useUnifiedCart} from '@/shop/cart/useUnifiedCart';
import {sumOf} from '@/store/cart/lines';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getPlatformCartMode, resolveBasketTakeaway} from '@/store/multiCart/cartModes';
import {leaveForLater, setPendingSegmentSelect} from '@/store/multiCart/multiCartSlice';
import {selectAllBaskets} from '@/store/multiCart/selectors';
import type {RootState} from '@/store/store';

import {type BasketCard, cardsOf, OWN_CART} from './cards';
import {segmentsOf} from './segments';

const selectModes = (state: RootState) =>
  Object.fromEntries(
    selectAllBaskets(state).map(one => [
      one.platform_id,
      getPlatformCartMode(state, one.platform_id),
    ]),
  );

const selectTakeaways = (state: RootState) =>
  Object.fromEntries(
    selectAllBaskets(state).map(one => [one.basket_id, resolveBasketTakeaway(state, one)]),
  );

const basketIdsOf = ({baskets}: BasketCard) => baskets.map(({basketId}) => basketId);

/** What the hub lists under its active segment, and which of it the customer has selected. */
export function useHubList() {
  const dispatch = useAppDispatch();
  const {baskets} = useUnifiedCart();
  const modes = useAppSelector(selectModes, shallowEqual);
  const takeaways = useAppSelector(selectTakeaways, shallowEqual);
  const unavailable = useAppSelector(state => state.multiCart.unavailable_items);
  const named = useAppSelector(state => state.multiCart.pending_segment);
  const [vertical, setVertical] = useState(named);
  const leftForLater = useAppSelector(state => state.multiCart.left_for_later);
  // Only while editing: the selection is then what to delete, and the checkout's comes back afterwards.
  const [spared, setSpared] = useState<string[]>();
  const isEditing = spared !== undefined;
  const setEditing = (value: boolean) => setSpared(value ? leftForLater : undefined);
  // Kept this way round, a new basket is selected without anybody doing it.
  const unselected = spared ?? leftForLater;
  const setUnselected = (ids: string[]) =>
    isEditing ? setSpared(ids) : void dispatch(leaveForLater(ids));

  if (named !== undefined && named !== vertical) {
    setVertical(named);
  }
  useEffect(() => {
    if (named !== undefined) {
      dispatch(setPendingSegmentSelect(undefined));
    }
  }, [dispatch, named]);

  const segments = segmentsOf(baskets, modes).map(one => ({
    ...one,
    cards: cardsOf(one.baskets, unavailable, takeaways),
  }));
  const segment = segments.find(one => one.verticals.includes(vertical ?? 0)) ?? segments[0];
  const cards = segment?.cards ?? [];
  const isTogether = segment?.kind === 'together';
  if (isEditing && cards.length === 0) {
    setEditing(false);
  }

  const isSelectable = ({id, isTakeaway}: BasketCard) =>
    isTogether && id !== OWN_CART ? !isTakeaway : isEditing;
  const selectable = cards.filter(isSelectable);
  const selected = selectable.filter(
    card => !basketIdsOf(card).every(id => unselected.includes(id)),
  );
  const areAllSelected = selected.length === selectable.length;

  return {
    segments,
    segment,
    showVertical: setVertical,
    cards,
    isTogether,
    isEditing,
    setEditing,
    selectable,
    selected,
    areAllSelected,
    /** Each Ridir basket by itself. */
    selectedBaskets: selected.flatMap(card => card.baskets),
    /** Of the goods: delivery is priced at checkout. */
    payableTotal: sumOf(selected, card => card.subtotal),
    undiscountedTotal: sumOf(selected, card => Math.max(card.originalSubtotal, card.subtotal)),
    toggle(card: BasketCard) {
      const ids = basketIdsOf(card);
      const others = unselected.filter(id => !ids.includes(id));
      setUnselected(selected.includes(card) ? [...others, ...ids] : others);
    },
    toggleAll: () => setUnselected(areAllSelected ? selectable.flatMap(basketIdsOf) : []),
  };
}
export type HubList = ReturnType<typeof useHubList>;
