import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {type LayoutChangeEvent, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PageTitle} from '@/components/headers/PageTitle';
import Loader from '@/components/Loader';
import {MapTopBar, useMapTopSpace} from '@/components/map/MapTopBar';
import {SectionCard} from '@/components/SectionCard';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {dragClosesKeyboard} from '@/device/keys';
import {useText} from '@/hooks/useText';
import type {RideBanner} from '@/records/ride';
import {useAppSelector} from '@/store/hooks';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {hp, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {RideBannerCard} from './RideBannerCard';
import {RiderSwitch, type RiderSwitchHandle} from './rider/RiderSwitch';
import {MyAddresses} from './search/MyAddresses';
import {PickDropLocation} from './search/PickDropLocation';
import {PlaceBones} from './search/PlaceBones';
import {SearchResults} from './search/SearchResults';
import {useRideSearch} from './search/useRideSearch';
import {usePlaces} from './usePlaces';
import {useRideBanner} from './useRideBanner';

/** Of the screen, for the cars near the customer, until they begin to type. */
const MAP_SHARE = 0.34;

type Props = {
  /** It is followed once. */
  selected_banner?: RideBanner;
  onBannerUsed: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

/** Where from, and where to. Once both are known it goes on to the vehicles. */
export function LocationSelectionScreen({selected_banner, onBannerUsed, onLayout}: Props) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const top = useMapTopSpace();
  const search = useRideSearch();
  const {currentSnap, goBanners} = useAppSelector(selectRideBooking);
  const isPreview = currentSnap === 0;
  const riders = useRef<RiderSwitchHandle>(null);
  const isForOthers = useAppSelector(state => state.splash.splashData.is_go_book_for_other);
  const [isBusy, setBusy] = useState(false);
  const inviteFriend = useRideBanner({setBusy, openRiders: () => riders.current?.open()});

  const {hasBoth, isLookingUp, showVehicles} = usePlaces(search);
  const foot = Math.max(bottom, hp(16));

  const followBanner = useEffectEvent(() => {
    if (selected_banner) {
      onBannerUsed();
      void inviteFriend(selected_banner);
    }
  });
  useEffect(() => followBanner(), [selected_banner]);

  return (
    <>
      <PageTitle title={text('ride_title', 'Rides')} />
      <View
        onLayout={onLayout}
        style={[
          styles.panel,
          shadows.footer,
          !isPreview && {top: search.edited ? top + hp(16) : SCREEN_HEIGHT * MAP_SHARE},
          // The lists go on to the window's edge.
          (isPreview || hasBoth) && {paddingBottom: foot},
        ]}>
        <View style={styles.fields}>
          <PickDropLocation type="PICK" expand={isPreview} search={search} />
          <PickDropLocation type="DROP" expand={isPreview} search={search} />
        </View>
        {!isPreview && (
          <ScrollView
            automaticallyAdjustKeyboardInsets
            {...dragClosesKeyboard}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.lists, {paddingBottom: hasBoth ? 0 : foot}]}>
            {search.status === 'idle' && (
              <>
                <MyAddresses />
                {goBanners?.banners.map(banner => (
                  <RideBannerCard key={banner.image} banner={banner} onPress={inviteFriend} />
                ))}
              </>
            )}
            {search.status === 'searching' && (
              <SectionCard>
                <PlaceBones />
              </SectionCard>
            )}
            {(search.status === 'answered' || search.status === 'failed') && (
              <SearchResults hasFailed={search.status === 'failed'} />
            )}
          </ScrollView>
        )}
        {hasBoth && (
          <ButtonV2
            size="medium"
            isLoading={isLookingUp}
            onPress={showVehicles}
            style={styles.button}>
            {text('ride_see_prices', 'See prices')}
          </ButtonV2>
        )}
      </View>
      <MapTopBar end={isForOthers && <RiderSwitch ref={riders} />} />
      {isBusy && <Loader />}
    </>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    gap: hp(12),
    paddingTop: hp(16),
    borderTopStartRadius: wp(24),
    borderTopEndRadius: wp(24),
    backgroundColor: colors.background,
  },
  fields: {
    gap: hp(8),
    marginHorizontal: wp(16),
    padding: wp(12),
    borderRadius: wp(24),
    backgroundColor: colors.white,
  },
  lists: {gap: hp(12), paddingHorizontal: wp(16)},
  button: {marginHorizontal: wp(16)},
});
