import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {SectionCard} from '@/components/SectionCard';
import {ServiceType} from '@/constants/enumerations';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import {leftToRight} from '@/i18n/bidi';
import type {ErrandTrack} from '@/records/errand';
import {IconRow} from '@/screens/orders/shared/tracking/IconRow';
import {hp} from '@/utils/sizing';

type PlaceProps = {icon: string; title: string; address?: string; contact?: string};

const Place = ({icon, title, address, contact}: PlaceProps) => (
  <IconRow icon={icon}>
    <CustomText type="P3" color={colors.TextUnselected}>
      {title}
    </CustomText>
    <CustomText type="P2_BOLD" line={1}>
      {address}
    </CustomText>
    {contact ? (
      <CustomText type="P3" line={1} color={colors.TextUnselected}>
        {contact}
      </CustomText>
    ) : null}
  </IconRow>
);

const contactOf = (name = '', phone = '') =>
  [name, phone && leftToRight(phone)].filter(Boolean).join(' ');

/** Where a parcel goes from and to, or where the shopping is brought. */
export function TrackedPlaces({dataResponse: reply}: {dataResponse: ErrandTrack}) {
  const {data: errand, addresses = {}, Customer_details: ends, order_details} = reply;
  const text = useText();
  const isParcel = errand.service_type === Number(ServiceType.PICK_AND_DROP);
  const destination = readable(addresses.dropoff?.short || ends?.customer_address);
  return (
    <SectionCard rowGap={0}>
      {isParcel && (
        <>
          <Place
            icon="user"
            title={text('pck_up_adrs', 'Pick-up address')}
            address={readable(addresses.pickup?.short) || destination}
            contact={contactOf(ends?.customer_name, errand.vendor_phone_number)}
          />
          <View style={styles.connector} />
        </>
      )}
      <Place
        icon={isParcel ? 'map-pin' : 'home'}
        title={text('Delivery_Address_in_track', 'Delivery address')}
        address={destination}
        contact={isParcel ? contactOf(order_details.vendor_name, ends?.mobile_number) : undefined}
      />
      {!isParcel && (
        <>
          <View style={styles.connector} />
          <Place
            icon="shopping-bag"
            title={text('services', 'Services')}
            address={order_details.service_name}
          />
        </>
      )}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  connector: {width: 2, height: hp(20), marginStart: 19, backgroundColor: colors.ListItemBG},
});
