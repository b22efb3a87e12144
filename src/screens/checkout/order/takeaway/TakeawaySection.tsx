import {useRef} from 'react';

import {Card} from '@/components/Card';
import {Input} from '@/components/form/Input';
import {MapAppPicker, type MapAppPickerHandle} from '@/components/map/MapAppPicker';
import {ViewMap} from '@/components/map/ViewMap';
import {Segment, Segments} from '@/components/Segments';
import {hasPermission, readPosition} from '@/device/position';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {listed} from '@/i18n/bidi';
import {formatDistance, formatMinutes} from '@/i18n/measures';
import {useIsFarFromPhone} from '@/screens/checkout/shared/sections/place/farFromPhone';
import {useDeliveryAddress} from '@/screens/checkout/shared/sections/place/useDeliveryAddress';
import {WarningLabel} from '@/screens/checkout/shared/sections/place/WarningLabel';
import {setVehicleNumber} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectVerified} from '@/store/orderPlacing/orderPlacingSlice';
import {metres} from '@/utils/geo';

import {ArrivalTimeSection} from './ArrivalTimeSection';
import {TakeawayPickupCard} from './TakeawayPickupCard';
import type {Takeaway} from './useTakeaway';

const ARRIVAL_MINUTES = [10, 15, 20, 30, 45];

type Props = {takeaway: Takeaway; vendorName?: string};

export function TakeawaySection({takeaway, vendorName = ''}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const picker = useRef<MapAppPickerHandle>(null);
  const reply = useAppSelector(selectVerified);
  const vehicleNumber = useAppSelector(state => state.cart.vehicleNumber);
  const door = useDeliveryAddress()?.point;
  const vendor = reply?.vendor_location?.latitude ? reply.vendor_location : undefined;
  const isFar = useIsFarFromPhone(takeaway.isTakeaway ? vendor : undefined);
  const phone = useLoad(
    async () => takeaway.isTakeaway && (await hasPermission()) && readPosition('takeaway'),
    takeaway.isTakeaway,
  );
  if (!takeaway.isTakeaway || !reply) {
    return null;
  }

  const hours = reply.vendor_timing;
  const vendorAvailability = hours?.openAllDay
    ? listed(hours.timings)
    : hours?.closing_time && `${text('Label_AvailableUntil')} ${hours.closing_time}`;
  // As in the shop's menu: from the phone, or else from the delivery place.
  const start = phone.status === 'loading' ? undefined : phone.reply || door;
  const distance = start && vendor && formatDistance(metres(start, vendor) / 1000);

  return (
    <>
      <TakeawayPickupCard
        locationTitle={text('checkout_pickup_from', 'Pick up from')}
        locationValue={vendorName}
        distanceTitle={text('checkout_distance', 'Distance')}
        distanceValue={distance || '–'}>
        <Segments>
          <Segment
            label={text('checkout_delivery', 'Delivery')}
            isSelected={false}
            onPress={takeaway.backToDelivery}
          />
          <Segment label={text('checkout_takeaway', 'Takeaway')} isSelected onPress={() => {}} />
        </Segments>
        <WarningLabel
          showDistanceWarning={isFar}
          distanceWarningLabel={text('checkout_vendor_far', 'This place is far from where you are')}
        />
        {vendor && (
          <ViewMap
            {...vendor}
            restLogo={reply.map_pin_icon}
            // Without a text the map has no "Open map" button.
            vendorAvailability={vendorAvailability || vendorName}
            fromPlaceOrder
            onPress={() => void picker.current?.open(vendor)}
          />
        )}
      </TakeawayPickupCard>
      <Card>
        {takeaway.asksForArrival && (
          <ArrivalTimeSection
            title={text('checkout_arrival', 'Your arrival')}
            options={ARRIVAL_MINUTES.map(value => ({
              value,
              text: formatMinutes(value),
            }))}
            selectedValue={takeaway.arrivalMinutes}
            onSelect={takeaway.toggleArrival}
          />
        )}
        <Input
          label={text('checkout_vehicle', 'Vehicle number (optional)')}
          autoCapitalize="characters"
          value={vehicleNumber}
          onChangeText={typed => dispatch(setVehicleNumber(typed))}
        />
      </Card>
      <MapAppPicker ref={picker} />
    </>
  );
}
