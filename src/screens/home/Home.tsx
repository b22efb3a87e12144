import {StyleSheet, View} from 'react-native';

import {PageTitle} from '@/components/headers/PageTitle';
import {FilterId} from '@/constants/listing';
import {WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {UnlimitedModal} from '@/screens/platform/shared/UnlimitedModal';
import useMovaroServices from '@/shop/useMovaroServices';
import {HOME_LISTING} from '@/store/listing/listingSteps';
import type {UnlimitedOpening} from '@/store/modal/modalSlice';

import {CartButton} from './CartButton';
import {AnimationProvider} from './header/AnimationProvider';
import {AppBar} from './header/AppBar';
import {SliderBanner} from './header/SliderBanner';
import {HeaderTabs} from './HeaderTabs';
import {AnimatedList} from './list/AnimatedList';
import {StartUpPopUps} from './popUps/StartUpPopUps';

/** Leads to the vendors beyond the delivery zone, in the vertical that the tile names. */
function OutOfZonePrompt() {
  const {navigateToListing} = useMovaroServices();
  const unlimitedAction = ({id, item}: UnlimitedOpening) =>
    navigateToListing({
      platform_id: Number(item?.platform_id) || HOME_LISTING.platformId,
      filter_id: Number(id) || FilterId.OUT_OF_ZONE,
    });
  return <UnlimitedModal unlimitedAction={unlimitedAction} />;
}

export default function Home() {
  const text = useText();
  return (
    <View style={styles.page}>
      <PageTitle title={text('Home', 'Home')} />
      <AnimationProvider>
        <SliderBanner />
        <AppBar />
        <AnimatedList />
      </AnimationProvider>
      <CartButton />
      <HeaderTabs />
      <OutOfZonePrompt />
      <StartUpPopUps />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: WHITE, overflow: 'hidden'}});
