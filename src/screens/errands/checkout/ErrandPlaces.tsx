import {Card} from '@/components/Card';
import {OptionRow} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import type {ErrandVerifyData} from '@/records/errand';
import type {PickAndDropRequest} from '@/records/routes/errands';
import {RouteMap} from '@/screens/checkout/shared/RouteMap';
import {DeliveryPlace} from '@/screens/checkout/shared/sections/place/DeliveryPlace';
import {useDeliveryAddress} from '@/screens/checkout/shared/sections/place/useDeliveryAddress';
import {WarningLabel} from '@/screens/checkout/shared/sections/place/WarningLabel';

type ParcelProps = {request: PickAndDropRequest; etas: ErrandVerifyData['etas']};

/** Whose door the parcel leaves and whose it reaches, with the road between. */
export function ParcelPlaces({request, etas}: ParcelProps) {
  const text = useText();
  const {pickup_location: from, dropoff_location: to} = request;
  return (
    <Card>
      <WarningLabel showMap distanceWarningLabel="">
        <RouteMap source={from} destination={to} icon="user" recipient={to.contact_name} />
      </WarningLabel>
      <OptionRow
        icon="user"
        title={text('errand_checkout_from', 'From ###').replace('###', from.contact_name)}
        subtitle={leftToRight(from.contact_number)}
        value={etas?.pickup}
      />
      <OptionRow
        icon="map-pin"
        iconColor={colors.primary}
        title={text('errand_checkout_to', 'To ###').replace('###', to.contact_name)}
        subtitle={leftToRight(to.contact_number)}
        value={etas?.dropoff}
      />
    </Card>
  );
}

/** Where the shopping goes, and from which shop. */
export function PurchasePlace({reply, logo}: {reply: ErrandVerifyData; logo?: string}) {
  const current = useDeliveryAddress();
  const {deliveryAddress: told, vendor_location: shop} = reply;
  const point = told?.latitude
    ? {latitude: told.latitude, longitude: told.longitude}
    : current?.point;
  return (
    <DeliveryPlace
      name={told?.delivery_address_shortname || current?.name}
      address={told?.custumer_address || current?.address}
      point={point}
      showsMap={shop !== undefined}
      source={shop && {point: shop, logo}}
    />
  );
}
