import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {useText} from '@/hooks/useText';
import {formatDistance, formatMinutes, formatRating} from '@/i18n/measures';
import type {CustomerStampEntry} from '@/records/routes/stamps';
import {RedeemFreeDrink} from '@/screens/coffeeStamps/shared/RedeemFreeDrink';
import {StampsRow} from '@/screens/coffeeStamps/shared/StampsRow';
import {looksReady, type StampStickers} from '@/screens/coffeeStamps/shared/useVendorStamps';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

function Facts({vendor}: Pick<CustomerStampEntry, 'vendor'>) {
  const text = useText();
  const {colors} = useDesignSystem();
  const {eta, rate, open} = vendor;
  const km = vendor.distance ?? vendor.distance_km;
  const time = vendor.eta_label || (eta && formatMinutes(eta, vendor.time_unit));
  const away =
    time &&
    (/away/i.test(time) ? time : text('stamps_away', '{time} away').replace('{time}', () => time));
  const place = vendor.location_name || vendor.location;
  const state = open === 1 ? text('open', 'Open') : open === 0 && text('Closed', 'Closed');
  const word = (shown: string | number) => (
    <CustomText type="P3" color={colors['text/base']}>
      {shown}
    </CustomText>
  );
  return (
    <View style={styles.facts}>
      <CustomText type="P1_SB" fontWeight="700" line={1} color={colors['text/base']}>
        {vendor.vendor_name}
      </CustomText>
      <View style={styles.meta}>
        {km ? <Icon name="navigation" size={wp(14)} color={colors['icon/secondary']} /> : null}
        {km ? word(formatDistance(km)) : null}
        {away ? word('·') : null}
        {away ? word(away) : null}
        {rate ? (
          <>
            {word('·')}
            <Icon name="star-fill" size={wp(14)} color={colors['icon/rating']} />
            {word(formatRating(rate))}
          </>
        ) : null}
      </View>
      {place ? (
        <CustomText type="P3" line={1} color={colors['text/secondary']}>
          {state ? `${place} · ${state}` : place}
        </CustomText>
      ) : null}
    </View>
  );
}

type Props = {
  entry: CustomerStampEntry;
  stickers: StampStickers;
  onPress: () => void;
  onFavoritePress: () => void;
};

/** One café with the customer's card, and the free drinks that wait there. */
export function VendorStampBlock({entry, stickers, onPress, onFavoritePress}: Props) {
  const {vendor, stamps, product} = entry;
  const text = useText();
  const {colors} = useDesignSystem();
  const mark = useAppSelector(state => state.splash.splashData.background_image?.watermarklogo);
  const logo = vendor.vendor_logo || vendor.restaurant_icon || mark;
  const isFavourite = vendor.favourite === 1;
  return (
    <View style={[styles.block, {backgroundColor: colors['surface/base']}]}>
      <Pressable accessibilityRole="button" onPress={onPress} style={styles.card}>
        <View style={styles.vendor}>
          {logo ? <Picture source={logo} style={styles.logo} /> : null}
          <Facts vendor={vendor} />
        </View>
        {stamps && stamps.redeem_amount > 0 && (
          <StampsRow
            variant="list"
            current={stamps.progress}
            redeemAmount={stamps.redeem_amount}
            readyToClaim={looksReady(stamps)}
            stickers={stickers}
          />
        )}
      </Pressable>
      <Pressable
        accessibilityRole="checkbox"
        aria-checked={isFavourite}
        aria-label={`${text('vendor_card_favourite', 'Favourite')}: ${vendor.vendor_name ?? ''}`}
        hitSlop={12}
        onPress={onFavoritePress}
        style={styles.heart}>
        <Icon
          name={isFavourite ? 'heart-fill' : 'heart'}
          size={wp(22)}
          color={isFavourite ? colors['icon/favorite'] : '#A9A3B8'}
        />
      </Pressable>
      {vendor.has_stamps === 1 && (
        <RedeemFreeDrink
          count={stamps?.ready_to_claim ?? 0}
          products={product?.stamps_redeemable_products ?? []}
          vendor={vendor}
          startsTakeaway
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: wp(8), padding: wp(16), borderRadius: wp(24)},
  card: {gap: wp(12)},
  vendor: {flexDirection: 'row', alignItems: 'center', gap: wp(12), paddingEnd: wp(28)},
  logo: {width: wp(64), height: wp(64), borderRadius: wp(16)},
  facts: {flex: 1, gap: wp(2)},
  meta: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: wp(4)},
  heart: {position: 'absolute', top: wp(16), end: wp(16)},
});
