import {useEffect, useEffectEvent, useState} from 'react';
import {shallowEqual} from 'react-redux';

import {useUnifiedCart} from '@/shop/cart/useUnifiedCart';
import {sumOf} from '@/store/cart/lines';
import {leaveForLater} from '@/store/common/commonSlice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {getPlatformCartMode, resolveBasketTakeaway} from '@/store/multiCart/cartModes';
import {setPendingSegmentSelect} from '@/store/multiCart/multiCartSlice';
import {selectAllBaskets} from '@/store/multiCart/selectors';
import type {RootState} from '@/store/store';

import {type BasketCard, cardIdOf, cardsOf, OWN_CART} from './cards';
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

/** What the hub lists under its active segment, and which of it the customer has selected. */
export function useHubList() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {baskets} = useUnifiedCart();
  const modes = useAppSelector(selectModes, shallowEqual);
  const takeaways = useAppSelector(selectTakeaways, shallowEqual);
  const unavailable = useAppSelector(state => state.multiCart.unavailable_items);
  const named = useAppSelector(state => state.multiCart.pending_segment);
  const [vertical, setVertical] = useState(named);
  const [isEditing, setEditing] = useState(false);
  // Kept this way round, a new basket is selected without anybody doing it.
  const productsIn = (id: string) =>
    sumOf(baskets, one => (cardIdOf(one) === id ? one.itemCount : 0));
  /** Whoever has added something to a basket since then wants it now. */
  const leftForLater = () =>
    Object.entries(readState().common.leftForLater)
      .filter(([id, count]) => productsIn(id) <= count)
      .map(([id]) => id);
  const [unselected, setUnselected] = useState(leftForLater);
  const remember = useEffectEvent((ids: string[]) => {
    // While editing, the selection is what to delete. The checkout's comes back afterwards.
    if (!isEditing) {
      dispatch(leaveForLater(Object.fromEntries(ids.map(id => [id, productsIn(id)]))));
    }
  });
  useEffect(() => remember(unselected), [unselected]);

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
  // A basket whose lines are all unavailable has no card for a time, and keeps its place here.
  const listed = unselected.filter(id => baskets.some(one => cardIdOf(one) === id));
  if (listed.length < unselected.length) {
    setUnselected(listed);
  }
  if (isEditing && cards.length === 0) {
    setEditing(false);
  }

  const isSelectable = ({id, isTakeaway}: BasketCard) =>
    isTogether && id !== OWN_CART ? !isTakeaway : isEditing;
  const selectable = cards.filter(isSelectable);
  const selected = selectable.filter(card => !unselected.includes(card.id));
  const areAllSelected = selected.length === selectable.length;

  return {
    segments,
    segment,
    showVertical: setVertical,
    cards,
    isTogether,
    isEditing,
    setEditing: (value: boolean) => {
      setEditing(value);
      if (!value) {
        setUnselected(leftForLater());
      }
    },
    selectable,
    selected,
    areAllSelected,
    /** Each Ridir basket by itself. */
    selectedBaskets: selected.flatMap(card => card.baskets),
    /** Of the goods: delivery is priced at checkout. */
    payableTotal: sumOf(selected, card => card.subtotal),
    undiscountedTotal: sumOf(selected, card => Math.max(card.originalSubtotal, card.subtotal)),
    toggle: (id: string) =>
      setUnselected(ids => (ids.includes(id) ? ids.filter(one => one !== id) : [...ids, id])),
    toggleAll: () => setUnselected(areAllSelected ? selectable.map(card => card.id) : []),
  };
}
export type HubList = ReturnType<typeof useHubList>;
