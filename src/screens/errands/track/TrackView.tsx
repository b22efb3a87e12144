import {ORDER_STATUS} from '@/constants/enumerations';
import {useText} from '@/hooks/useText';
import type {ErrandTrack} from '@/records/errand';
import type {LiveOrder} from '@/records/live';
import {OrderTotal} from '@/screens/orders/shared/bill/OrderTotal';
import {PaymentType} from '@/screens/orders/shared/bill/PaymentType';
import {TrackingStatusCard} from '@/screens/orders/shared/status/TrackingStatusCard';
import {hasFailed, isWithDriver} from '@/screens/orders/shared/status/trackState';
import {CoverImage} from '@/screens/orders/shared/tracking/CoverImage';
import {GccOutForDelivery} from '@/screens/orders/shared/tracking/GccOutForDelivery';
import {pointsOf} from '@/screens/orders/shared/tracking/points';
import {TrackMap} from '@/screens/orders/shared/tracking/TrackMap';
import {Sections} from '@/screens/orders/shared/tracking/TrackPage';

import {DriverInfo} from './DriverInfo';
import {TrackedPlaces} from './TrackedPlaces';

type Errand = ErrandTrack['data'];

/** An errand that a courier ships shows the back end's picture. */
const isTrackedLive = ({Tracking_type}: Errand) => Tracking_type === 0;
const isShipped = ({Tracking_type}: Errand) => Tracking_type === 1;
/** Whoever brings it has no position to show. */
const isWithoutMap = ({delivery_by}: Errand) => delivery_by === 1;

/** What stands above the status card. */
export function heroOf(errand: Errand): 'map' | 'cover' | undefined {
  if (!isTrackedLive(errand)) {
    return errand.status_image ? 'cover' : undefined;
  }
  const hasMap = isWithDriver(errand) && !isWithoutMap(errand) && pointsOf(errand).customer;
  return hasMap ? 'map' : undefined;
}

type Props = {
  dataResponse: ErrandTrack;
  liveOrder?: LiveOrder;
  ratingIndex: number;
  handleOnStarPress: (index: number) => void;
  contactUs: () => void;
  onRefresh: () => void;
};

/** The cards of a tracked errand, the most urgent first. */
export function TrackView({dataResponse: reply, liveOrder, contactUs, onRefresh, ...stars}: Props) {
  const text = useText();
  const {data: errand, order_details, payment_summary} = reply;
  const hero = heroOf(errand);
  return (
    <Sections of={reply}>
      {hero === 'map' && <TrackMap dataResponse={reply} onRefresh={onRefresh} />}
      {hero === 'cover' && <CoverImage dataResponse={reply} />}
      <TrackingStatusCard
        // The rider has a card of their own.
        dataResponse={{...reply, data: {...errand, driver_name: undefined}}}
        liveOrder={liveOrder}
        isUnderCover={hero === 'cover'}
        feedbacks={errand.rateTheOrder ? reply.feedback : undefined}
        {...stars}
      />
      {!hasFailed(errand) && <DriverInfo dataResponse={reply} contactUs={contactUs} />}
      {isShipped(errand) && errand.order_status === ORDER_STATUS.OUT_FOR_DELIVERY && (
        <GccOutForDelivery dataResponse={reply} />
      )}
      {!hasFailed(errand) && <TrackedPlaces dataResponse={reply} />}
      <OrderTotal
        title={text('Order_Summary', 'Your Order')}
        order_summary={order_details.order_summary}>
        {payment_summary.map((line, index) => (
          <PaymentType key={index} item={line} />
        ))}
      </OrderTotal>
    </Sections>
  );
}
