import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {SectionKind} from '@/constants/listing';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Section} from '@/records/listing';
import type {BannerListItem} from '@/records/listingEntries';
import {BannerItemThree} from '@/screens/homeSections/shared/BannerItemThree';
import {usePrimeTheme} from '@/screens/prime/usePrimeTheme';
import {PrimeText} from '@/screens/prime/welcome/PrimeText';
import {Reveal} from '@/screens/prime/welcome/Reveal';
import AnalyticService from '@/services/analytics/AnalyticService';
import useMovaroServices from '@/shop/useMovaroServices';
import {useAppSelector} from '@/store/hooks';
import {selectPrimeVendorCategories} from '@/store/prime/primeSelectors';
import {hp, normalize, wp} from '@/utils/sizing';

import {PrimeCuisinesList, PrimeCuisinesListSkelton} from './PrimeCuisinesList';

function Banners({items}: {items: BannerListItem[]}) {
  const {handleAllTypeNavigation} = useMovaroServices();

  function open(banner: BannerListItem) {
    haptic('impactLight');
    handleAllTypeNavigation(banner);
    AnalyticService.recordEvent('clicked_on_banner', null, {'Screen Name': 'PRIME_VERTICAL'});
  }

  const style = items.length === 1 && styles.onlyBanner;
  return <BannerItemThree items={items} onItemClicked={open} style={style} />;
}

function drawSection(section: Section) {
  if (section.items_type === SectionKind.BANNERS) {
    return (
      <Reveal key={section.items_type} index={1}>
        <Banners items={section.items} />
      </Reveal>
    );
  }
  return (
    section.items_type === SectionKind.CUISINES && (
      <Reveal key={section.items_type} index={2}>
        <PrimeCuisinesList cuisines={section.items} />
      </Reveal>
    )
  );
}

/** The title and, once the first page has brought them, the strapline, banners and cuisines. */
export function PrimeHeader() {
  const text = useText();
  const theme = usePrimeTheme();
  const sections = useAppSelector(selectPrimeVendorCategories);
  return (
    <View style={styles.header}>
      <PrimeText />
      {sections.length > 0 && (
        <Reveal index={0}>
          <CustomText type="AEONIK_REGULAR" color={theme.text.primary} style={styles.strapline}>
            {text('delivery_from', 'Delivery from')}
          </CustomText>
          <CustomText type="AEONIK_REGULAR" color="#F9D9B4" style={styles.strapline}>
            {text('the_most_exclusive_restaurants', 'the most exclusive restaurants')}
          </CustomText>
        </Reveal>
      )}
      {sections.map(drawSection)}
    </View>
  );
}

export function PrimeHeaderSkeleton() {
  const {card} = usePrimeTheme();
  return (
    <View style={styles.skeleton}>
      <Bone width="100%" height={hp(100)} radius={hp(16)} color={card} />
      <Bone width="100%" height={hp(114)} radius={hp(16)} color={card} />
      <PrimeCuisinesListSkelton />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {gap: hp(24), paddingBottom: hp(24)},
  strapline: {
    fontSize: normalize(12),
    lineHeight: normalize(20),
    // Joined Arabic letters would come apart.
    letterSpacing: isRTL() ? 0 : wp(2),
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  onlyBanner: {width: '100%', height: hp(114)},
  skeleton: {gap: hp(24), paddingHorizontal: wp(16), overflow: 'hidden'},
});
