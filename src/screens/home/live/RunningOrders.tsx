import {useLiveOrders, useOrdersOnFocus} from './useHomeOrders';

/** Keeps the list of running orders where no home page does. It draws nothing. */
export default function RunningOrders() {
  useOrdersOnFocus();
  useLiveOrders();
  return null;
}
