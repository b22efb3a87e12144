import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Carousel} from '@/components/Carousel';
import {ChallengeItem} from '@/screens/challenge/shared/ChallengeItem';
import {
  StampsInfoBanner,
  useStampsInfoVisible,
} from '@/screens/coffeeStamps/shared/StampsInfoBanner';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {type BannerKey, buildBannerPages} from './bannerPages';
import {DrawCouponsHome, useDrawCouponsVisible} from './DrawCouponsHome';
import {PearlGameBanner, usePearlBannerVisible} from './PearlGameBanner';

const PAGES = {
  challenge: ChallengeItem,
  pearl: PearlGameBanner,
  stamps: StampsInfoBanner,
  draw: DrawCouponsHome,
};

function renderBanner({item}: {item: BannerKey}) {
  const Page = PAGES[item];
  return (
    <View style={styles.page}>
      <Page />
    </View>
  );
}

function Pager({pages}: {pages: BannerKey[]}) {
  const [shown, setShown] = useState(0);
  return (
    <View style={styles.pager}>
      <Carousel
        data={pages}
        renderItem={renderBanner}
        itemSize={wp(320)}
        gap={wp(8)}
        inset={wp(8)}
        onIndexChange={setShown}
      />
      <View aria-hidden testID="pager_dots" style={styles.dots}>
        {pages.map((key, index) => (
          <View key={key} style={[styles.dot, index === shown && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const useChallengeVisible = () => useAppSelector(state => state.home.gift_info !== null);

/** The reward widgets that apply to the customer, in the server's order. */
export function HomeBannerPager() {
  const order = useAppSelector(state => state.home.widgets_order);
  const challenge = useChallengeVisible();
  const pearl = usePearlBannerVisible();
  const stamps = useStampsInfoVisible();
  const draw = useDrawCouponsVisible();
  const pages = buildBannerPages({challenge, pearl, stamps, draw}, order);
  const [first, second] = pages;

  if (second) {
    return <Pager key={pages.join('|')} pages={pages} />;
  }
  // As high as the pager, so that the rows stay where they are when more pages come.
  return first && <View style={styles.single}>{renderBanner({item: first})}</View>;
}

const [AROUND, DOT, ABOVE_DOTS] = [wp(8), wp(4), wp(6)];

const styles = StyleSheet.create({
  pager: {gap: ABOVE_DOTS, paddingVertical: AROUND},
  single: {padding: AROUND, paddingBottom: ABOVE_DOTS + DOT + AROUND},
  page: {height: wp(54)},
  dots: {flexDirection: 'row', justifyContent: 'center', gap: wp(2)},
  dot: {width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: 'rgba(0,0,0,0.16)'},
  current: {backgroundColor: '#000000'},
});
