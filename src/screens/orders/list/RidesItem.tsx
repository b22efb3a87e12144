import {memo} from 'react';
import {StyleSheet} from 'react-native';

import {Picture} from '@/components/Picture';
import {TripStatus} from '@/constants/trip';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {formatDateTime, parseDateTime} from '@/i18n/dates';
import type {RideTripSummary} from '@/records/rideHistory';
import {ThankYouPageImages} from '@/screens/orders/shared/ThankYouPageImages';

import {CardButton, ListCard} from './ListCard';

const STEPS_DONE: Record<string, number> = {
  [TripStatus.CREATED]: 1,
  [TripStatus.ACCEPTED]: 1,
  [TripStatus.ARRIVED_AT_PICKUP]: 1,
  [TripStatus.IN_PROGRESS]: 2,
  [TripStatus.ARRIVED_AT_DROP_OFF]: 3,
};

type Props = {item: RideTripSummary; currentRide?: boolean};

export const RidesItem = memo(function RidesItem({item, currentRide = false}: Props) {
  const text = useText();
  const go = useGo();
  const {currency} = useCurrencyFormatter();
  const {id, driver, status, imageUrl, totalFare} = item;
  const card = {
    picture: imageUrl ? (
      <Picture source={imageUrl} resizeMode="contain" style={StyleSheet.absoluteFill} />
    ) : (
      <ThankYouPageImages.MovaroLogo width={28} />
    ),
    line: driver?.make ? `${driver.make} ${driver.model}` : item.description,
    onPress: () => {
      haptic('impactLight');
      if (id) {
        go('RIDE_NAVIGATOR', 'RideTrackingMap', {trip_id: id});
      }
    },
  };

  if (currentRide) {
    const done = STEPS_DONE[status?.progress ?? ''] ?? 0;
    const steps = [1, 2, 3].map(step => (step <= done ? 100 : 0));
    return <ListCard {...card} name={status?.text ?? ''} steps={steps} />;
  }
  return (
    <ListCard
      {...card}
      name={driver?.name || item.title || text('cancelled', 'Cancelled')}
      amount={totalFare ? currency(totalFare, {cents: true, codeLast: true}) : undefined}
      note={formatDateTime(parseDateTime(item.createdAt), 'MMMM Do, YYYY, hh:mm A')}
      button={
        <CardButton icon="restart-line" onPress={() => go('RIDE_NAVIGATOR', 'Ride', item)}>
          {text('rebook', 'Rebook')}
        </CardButton>
      }
    />
  );
});
