import {useEffect} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CheckoutCard} from '@/components/CheckoutCard';
import {OptionRow} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {RouteMap} from '@/screens/checkout/shared/RouteMap';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectVerified, updateCurrentLocation} from '@/store/orderPlacing/orderPlacingSlice';

import {useIsFarFromPhone} from './farFromPhone';
import {MapViewAndroid} from './MapViewAndroid';
import {useDeliveryPoint} from './useDeliveryPoint';
import {WarningLabel} from './WarningLabel';

type Props = {
  onChangeAddress?: () => void;
  /** The vendor and the road too, as Huawei's map always has them. */
  showsRoute?: boolean;
};

/** Where the order goes. */
export function DeliveryPlace({onChangeAddress, showsRoute = false}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const reply = useAppSelector(selectVerified);
  const details = useAppSelector(state => state.app.deliveryDetails);
  const isHuawei = useAppSelector(state => state.app.isHuawei);
  const door = useDeliveryPoint();
  const isFar = useIsFarFromPhone(door);
  useEffect(() => void dispatch(updateCurrentLocation(door ?? null)), [dispatch, door]);

  if (!reply || reply.isCharity || !details) {
    return null;
  }
  const vendor = reply.vendor_location?.latitude ? reply.vendor_location : undefined;
  const saved = details.AddressDetailsForEdit;
  const name = details.delivery_address_shortname || saved?.location_name;
  return (
    <CheckoutCard>
      <WarningLabel
        showMap={reply.is_map_enabled && Boolean(door && vendor)}
        showDistanceWarning={isFar}
        distanceWarningLabel={text(
          'checkout_address_far',
          'This address is far from where you are',
        )}>
        {door &&
          ((showsRoute || isHuawei) && vendor ? (
            <RouteMap source={vendor} destination={door} logo={reply.map_pin_icon} />
          ) : (
            <MapViewAndroid current={door} />
          ))}
      </WarningLabel>
      <OptionRow
        icon="map-pin"
        iconColor={colors.primary}
        title={name || text('checkout_address', 'Delivery address')}
        subtitle={saved?.custumer_address || details.address || undefined}
        end={
          onChangeAddress &&
          reply.isAddressChangeEnabled && (
            <ButtonV2 size="xs" variant="secondary" onPress={() => onChangeAddress()}>
              {text('checkout_change_address', 'Change')}
            </ButtonV2>
          )
        }
      />
    </CheckoutCard>
  );
}
