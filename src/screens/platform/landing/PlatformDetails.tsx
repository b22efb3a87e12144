import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Announcements} from '@/components/feedback/Announcements';
import {LoadFailure} from '@/components/LoadStates';
import {PlatformType} from '@/constants/enumerations';
import {SectionKind} from '@/constants/listing';
import {WHITE} from '@/constants/palette';
import {emitAppEvent} from '@/device/appEvents';
import type {ListingParams} from '@/navigation/params';
import type {Announcement} from '@/records/listing';
import {LocationPermissionBanner} from '@/screens/coffeeStamps/shared/LocationPermissionBanner';
import {StarsVendorListEmptyComponent} from '@/screens/platform/sections/stars/StarsRestaurantItems';
import {MarketplaceHeader} from '@/screens/platform/shared/MarketplaceHeader';
import {setAnalyticsProfile} from '@/screens/platform/shared/setAnalyticsProfile';
import {UnlimitedModal} from '@/screens/platform/shared/UnlimitedModal';
import {RestaurantPlatformSkeleton} from '@/screens/platform/shared/vendorList/RestaurantPlatformSkeleton';
import {usePlatformListingRedux} from '@/screens/platform/usePlatformListingRedux';
import type {CartButtonOptions} from '@/shop/cart/cartButton/buttonState';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {useProgressCartCTA} from '@/shop/cart/useProgressCartCTA';
import {ListingHeldContext, ListingTargetContext} from '@/shop/listingTarget';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import type {ListingTarget} from '@/store/listing/listingSteps';
import {hp} from '@/utils/sizing';

import {PlatformHeader} from './PlatformHeader';
import {PlatformList} from './PlatformList';
import {useCoffeePlace} from './useCoffeePlace';
import {useLandingPresses} from './useLandingPresses';
import {useLandingSections} from './useLandingSections';
import {useLandingVisit} from './useLandingVisit';

const CART_BUTTON = hp(64);

export type LandingProps = {route: {name: string; params?: ListingParams}};

/** The listing that a landing shows. It stays the same, whichever vertical becomes current later. */
function useOwnListing(params: NonNullable<ListingParams>, isHomeTab: boolean) {
  const {fromMarket, platform_id, filter_id} = params;
  const readState = useReadState();
  const {name, platformIdSelector} = usePlatformListingRedux();
  const [target] = useState((): ListingTarget => {
    // Nobody prepares the store for the home tab or for a section of the marketplace.
    const given = isHomeTab ? PlatformType.RESTAURANT : fromMarket && platform_id;
    const platformId = Number(given || platformIdSelector(readState()));
    const titleFilterId = fromMarket ? Number(filter_id) : undefined;
    return {name, platformId, titleFilterId};
  });
  return target;
}

function OutOfZonePrompt() {
  const {unlimitedAction} = useLandingPresses();
  return <UnlimitedModal unlimitedAction={unlimitedAction} showODZCautionAlert />;
}

type NoticeProps = {announcement: Announcement | null; cart: CartButtonOptions};

/** Above the cart button, which comes with the first item. */
function Notice({announcement, cart}: NoticeProps) {
  const {showCart} = useProgressCartCTA(cart);
  return <Announcements announcement={announcement} lift={showCart ? CART_BUTTON : 0} />;
}

/** The landing of a vertical. */
export default function PlatformDetails({route: {name, params = {}}}: LandingProps) {
  const dispatch = useAppDispatch();
  // In a shipping market this screen is the home tab.
  const isHomeTab = name === 'Home';
  const own = useOwnListing(params, isHomeTab);
  const {position, locationName, locationPermissionDenied} = useCoffeePlace(
    own.platformId === PlatformType.COFFEE,
    params,
  );
  const target = position ? {...own, extra: position} : own;
  const isHeld = useLandingVisit(target, params);
  const {status, sections, ...load} = useLandingSections(target, isHeld);
  const {appAnnouncementSelector} = usePlatformListingRedux();
  const announcement = useAppSelector(state => (isHeld ? appAnnouncementSelector(state) : null));
  useEffect(() => dispatch(setAnalyticsProfile), [dispatch]);

  const isTab = params.fromBottomTab === true || isHomeTab;
  const isShipping = useAppSelector(isGcc);
  const cart = {fromPlatform: !isTab, platformScopeId: target.platformId};
  // The event reaches every header, so only the one in front listens.
  const isCollapsible = useIsFocused() && !isTab && !isShipping;
  useEffect(() => {
    if (isCollapsible && status !== 'ready') {
      emitAppEvent('PlatformScrollY', 0);
    }
  }, [isCollapsible, status]);

  // `PlatformHeader` holds the challenge already; the marketplace's header does not.
  const shownSections = params.fromMarket
    ? sections
    : sections.filter(({items_type}) => items_type !== SectionKind.CHALLENGE);

  const Placeholder =
    target.platformId === PlatformType.STARS
      ? StarsVendorListEmptyComponent
      : RestaurantPlatformSkeleton;

  return (
    <ListingTargetContext value={target}>
      <ListingHeldContext value={isHeld}>
        <View style={styles.page}>
          {params.fromMarket ? (
            <MarketplaceHeader
              title={params.title}
              fromBottomTab={isTab}
              isCollapsible={isCollapsible}
            />
          ) : (
            <PlatformHeader
              platform_id={target.platformId}
              isListEmpty={sections.length === 0}
              fromBottomTab={isTab}
              isCollapsible={isCollapsible}
              currentLocationName={locationName ?? undefined}
            />
          )}
          <LocationPermissionBanner
            visible={locationPermissionDenied}
            dataLoaded={status === 'ready'}
          />
          {status === 'loading' && <Placeholder />}
          {status === 'failed' && <LoadFailure message={load.failure} onRetry={load.retry} />}
          {status === 'ready' && (
            <PlatformList
              sections={shownSections}
              isHeld={isHeld}
              nextPage={load.nextPage}
              refreshing={load.refreshing}
              onRefresh={load.refresh}
              onScroll={isCollapsible ? y => emitAppEvent('PlatformScrollY', y) : undefined}
            />
          )}
          <Notice announcement={announcement} cart={cart} />
          <ProgressCart {...cart} overlay={!isTab} />
          <OutOfZonePrompt />
        </View>
      </ListingHeldContext>
    </ListingTargetContext>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: WHITE, overflow: 'hidden'}});
