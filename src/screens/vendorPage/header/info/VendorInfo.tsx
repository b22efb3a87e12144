import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import type {Drawing} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {useVerticalTheme, type VerticalTheme} from '@/components/theme/useVerticalTheme';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {leftToRight, RIGHT_TO_LEFT_MARK} from '@/i18n/bidi';
import {logoOf, useVendorFacts, type VendorFact} from '@/screens/vendorPage/header/vendorFacts';
import {useVendorReviewsSummary} from '@/screens/vendorPage/reviews/useVendorReviewsSummary';
import {VendorReviewsPreview} from '@/screens/vendorPage/reviews/VendorReviewsPreview';
import {VendorInfoPageImages as pictures} from '@/screens/vendorPage/VendorInfoPageImages';
import type {PageVendor} from '@/shop/useVendorOf';
import {wp} from '@/utils/sizing';

function FactRow({label, value, picture: Mark}: VendorFact & {picture?: Drawing}) {
  const {theme, styles} = useVerticalTheme(themed);
  return value ? (
    <View accessible style={styles.row}>
      {Mark && <Mark size={wp(20)} color={theme.text.secondary} />}
      <CustomText color={theme.text.secondary} style={styles.fill}>
        {label}
      </CustomText>
      <CustomText type="P2_MEDIUM" color={theme.text.primary}>
        {value}
      </CustomText>
    </View>
  ) : null;
}

/** Figures alone would run from the left in Arabic too, so that the end stood where one begins to read. */
const hoursInOrder = (hours: string) =>
  isRTL() && !/[a-z]/i.test(hours) ? RIGHT_TO_LEFT_MARK + hours : leftToRight(hours);

type Props = {VendorDetails: PageVendor; onClosePopup: () => void};

/** The body of the information sheet: who the vendor is, its ratings, its terms and its hours. */
export function VendorInfo({VendorDetails: vendor, onClosePopup}: Props) {
  const text = useText();
  const {colors} = useDesignSystem();
  const {theme, styles} = useVerticalTheme(themed);
  const facts = useVendorFacts(vendor);
  const {loading, summary, hasRatingSummary} = useVendorReviewsSummary(vendor.id);

  const renderCusines = (
    {name, image}: NonNullable<PageVendor['cuisines']>[number],
    index: number,
  ) => (
    <View key={index} style={styles.cuisine}>
      <Picture source={image} style={styles.cuisinePicture} />
      <CustomText type="P3_MEDIUM" color={theme.text.primary}>
        {name}
      </CustomText>
    </View>
  );

  return (
    <View style={styles.body}>
      <View style={styles.card}>
        <View style={styles.row}>
          <Picture source={logoOf(vendor)} style={styles.logo} />
          <CustomText
            type="H3"
            color={theme.text.primary}
            accessibilityRole="header"
            style={styles.fill}>
            {vendor.name_english}
          </CustomText>
        </View>
        {vendor.cuisines?.length ? (
          <View style={styles.cuisines}>{vendor.cuisines.map(renderCusines)}</View>
        ) : null}
      </View>
      {loading && (
        <View style={styles.card}>
          <Bone width="100%" height={144} radius={wp(16)} color={theme.card} />
        </View>
      )}
      {summary && hasRatingSummary && (
        // The preview is drawn in the design system's colours, whatever the vertical's are.
        <View style={[styles.card, {backgroundColor: colors['surface/base']}]}>
          <VendorReviewsPreview vendor={vendor} summary={summary} onClosePopup={onClosePopup} />
        </View>
      )}
      <View style={styles.card}>
        {!loading && !hasRatingSummary && <FactRow {...facts.rating} picture={pictures.StarIcon} />}
        <FactRow {...facts.time} picture={pictures.Clock} />
        <FactRow {...facts.fee} picture={pictures.Bike} />
        <FactRow {...facts.minimum} picture={pictures.Money} />
        <FactRow {...facts.distance} picture={pictures.Distance} />
        <FactRow {...facts.area} picture={pictures.Location} />
      </View>
      {vendor.opening_hours?.length ? (
        <View style={styles.card}>
          <CustomText type="P1_BOLD" color={theme.text.primary} accessibilityRole="header">
            {text('vendor_opening_hours', 'Opening hours')}
          </CustomText>
          {vendor.opening_hours.map(({label, value}, index) => (
            <FactRow key={index} label={label} value={hoursInOrder(value)} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const themed = (theme: VerticalTheme) =>
  StyleSheet.create({
    body: {gap: wp(8), marginTop: -wp(24), paddingBottom: wp(8)},
    card: {gap: wp(12), padding: wp(16), borderRadius: wp(24), backgroundColor: theme.container},
    row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
    fill: {flex: 1},
    logo: {width: wp(48), height: wp(48), borderRadius: wp(24), backgroundColor: theme.card},
    cuisines: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(8)},
    cuisine: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: wp(6),
      padding: wp(4),
      paddingEnd: wp(12),
      borderRadius: 100,
      backgroundColor: theme.card,
    },
    cuisinePicture: {width: wp(24), height: wp(24), borderRadius: wp(12)},
  });
