import {useEffect, useEffectEvent} from 'react';

import {useSnackbar} from '@/components/feedback';
import {useText} from '@/hooks/useText';
import {
  ageOf,
  type Doubt,
  dropDoubt,
  isOpen,
  payerOf,
  readDoubts,
  settleDoubt,
  underWay,
  watchOtherTabs,
} from '@/payment/doubts';
import {NEXT_LOOK} from '@/payment/patience';
import type {Finding} from '@/payment/types';
import type {OrderRow} from '@/records/orderList';
import {removePaidLines} from '@/store/cart/paidLines';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {FIRST_ORDERS, getOrdersAction} from '@/store/orders/ordersRequests';
import {selectSegmentOrders} from '@/store/orders/selectors';
import type {AppThunk} from '@/store/store';

import {findOrder, linesIn} from './findOrder';

/** What this customer's checkouts have paid for, or may have; an attempt that is under way ends by itself. */
const ordersInDoubt = async (payer: string) =>
  (await readDoubts()).filter(
    one => one.payer === payer && linesIn(one).length > 0 && !underWay.has(one.sentAt),
  );

function findingIn(rows: OrderRow[], doubt: Doubt): Finding {
  try {
    return findOrder(rows, doubt);
  } catch {
    return {status: 'unseen'};
  }
}

/** True if something has left the carts. */
const takePaidGoods =
  (rows: OrderRow[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    let hasTaken = false;
    for (const doubt of await ordersInDoubt(payerOf(getState()))) {
      const isKnown = doubt.paidAt !== undefined;
      const finding: Finding = isKnown ? {status: 'paid'} : findingIn(rows, doubt);
      if (finding.status === 'unpaid') {
        await dropDoubt(doubt);
      } else if (finding.status === 'paid') {
        hasTaken = dispatch(removePaidLines(linesIn(doubt))) || hasTaken;
        await (isKnown || settleDoubt({...doubt, id: finding.id}, true));
      }
    }
    return hasTaken;
  };

/**
 * Takes out of the carts what turns out to be paid: after a start, with every list of orders, and as soon as
 * another tab has paid.
 */
export default function PaidGoods() {
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const dispatch = useAppDispatch();
  const payer = useAppSelector(payerOf);
  const running = useAppSelector(state => state.orders.ordeListHome);
  const all = useAppSelector(state => selectSegmentOrders(state, 0));

  const take = useEffectEvent(async () => {
    if (await dispatch(takePaidGoods([...running, ...all]))) {
      const message = text(
        'payment_earlier_found',
        'Your earlier payment went through. Nothing more has been charged.',
      );
      openSnackbar({message, variant: 'success'});
    }
  });
  useEffect(() => void take(), [running, all]);
  useEffect(() => watchOtherTabs(() => void take()), []);

  // Home asks only for the orders that are running. What is still being placed shows in a later list.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    async function ask() {
      const [newest] = (await ordersInDoubt(payer)).filter(({paidAt}) => paidAt === undefined);
      if (newest) {
        void dispatch(getOrdersAction(FIRST_ORDERS));
      }
      if (newest && isOpen(newest)) {
        timer = setTimeout(() => void ask(), Math.max(NEXT_LOOK, ageOf(newest)));
      }
    }
    void ask();
    return () => clearTimeout(timer);
  }, [dispatch, payer]);
  return null;
}
