import {useEffect} from 'react';

import {DeliveryPlace} from '@/screens/checkout/shared/sections/place/DeliveryPlace';
import {useDeliveryAddress} from '@/screens/checkout/shared/sections/place/useDeliveryAddress';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectVerified, updateCurrentLocation} from '@/store/orderPlacing/orderPlacingSlice';

type Props = {
  onChangeAddress: () => void;
  /** The vendor and the road too, as Huawei's map always has them. */
  showsRoute: boolean;
};

/** Where the order goes. */
export function OrderPlace({onChangeAddress, showsRoute}: Props) {
  const dispatch = useAppDispatch();
  const reply = useAppSelector(selectVerified);
  const isHuawei = useAppSelector(state => state.app.isHuawei);
  const place = useDeliveryAddress();
  const door = place?.point;
  useEffect(() => void dispatch(updateCurrentLocation(door ?? null)), [dispatch, door]);

  if (!reply || reply.isCharity || !place) {
    return null;
  }
  const {vendor_location: vendor, map_pin_icon: logo} = reply;
  const source = vendor?.latitude ? {point: vendor, logo} : undefined;
  return (
    <DeliveryPlace
      {...place}
      showsMap={reply.is_map_enabled && source !== undefined}
      source={showsRoute || isHuawei ? source : undefined}
      onChangeAddress={reply.isAddressChangeEnabled ? onChangeAddress : undefined}
    />
  );
}
