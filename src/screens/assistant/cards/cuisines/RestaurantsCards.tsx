import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {PlatformType} from '@/constants/enumerations';
import {SectionKind} from '@/constants/listing';
import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useLoad} from '@/hooks/useLoad';
import type {VendorEntry} from '@/records/listing';
import type {Vendor} from '@/records/vendor';
import {AnimatedListItem} from '@/screens/assistant/cards/kit/AnimatedListItem';
import {CardStrip} from '@/screens/assistant/cards/kit/CardStrip';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useVendorFavourite} from '@/shop/useVendorFavourite';
import {RestaurantItemCard} from '@/shop/vendorCard/RestaurantItemCard';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectHearts} from '@/store/listing/heartsSlice';
import {getSorttListAction, initialResturantInfo} from '@/store/listing/listingRequests';
import {isSwimline} from '@/store/listing/sections';
import {hp, wp} from '@/utils/sizing';

/** From so many restaurants on, they are moved sideways. */
const CAROUSEL_FROM = 6;
const CARD_WIDTH = wp(148);

type Cuisine = {
  cuisineId: number;
  cuisineName?: string;
  /** They have been found before. */
  known?: Vendor[];
  onFound?: (restaurants: Vendor[]) => void;
};
type Props = Cuisine & {skipAnimation?: boolean; layoutRtl?: boolean};

/** A rail between the restaurants counts only as the one vendor in it. */
function vendorIn(entry: VendorEntry): Vendor[] {
  if (!isSwimline(entry)) {
    return [entry];
  }
  return entry.items_type === SectionKind.VENDORS && entry.items.length === 1 ? entry.items : [];
}

function useRestaurants({cuisineId, cuisineName = '', known, onFound}: Cuisine) {
  const dispatch = useAppDispatch();
  const event = {
    'Cuisine Name': cuisineName,
    'Cuisine ID': cuisineId,
    'Click From': 'Movaro AI Chat',
  };
  return useLoad(
    async signal => {
      if (known) {
        return known;
      }
      const answer = dispatch(
        getSorttListAction(
          {
            ...initialResturantInfo(PlatformType.RESTAURANT),
            cuisines: [cuisineId],
            delivery_time: 0,
            isOwnList: true,
          },
          {signal},
        ),
      );
      AnalyticService.recordEvent('movaro_ai_cuisine_clicked', null, {
        'Screen Name': 'Movaro AI',
        ...event,
      });
      const section = await answer.unwrap();
      if (section) {
        AnalyticService.recordEvent('movaro_ai_restaurant_loaded', null, event);
      }
      const found = section?.items.flatMap(vendorIn) ?? [];
      onFound?.(found);
      return found;
    },
    [cuisineId, cuisineName],
  );
}

/** The restaurants of the cuisine that was chosen in an answer. */
export function RestaurantsCards({
  cuisineId,
  cuisineName,
  known,
  onFound,
  skipAnimation = false,
  layoutRtl = isRTL(),
}: Props) {
  const {status, reply: found = known ?? []} = useRestaurants({
    cuisineId,
    cuisineName,
    known,
    onFound,
  });
  const v2 = useAppSelector(state => state.splash.vendorCardV2DesignEnabled);
  const hearts = useAppSelector(state => selectHearts(state).changed);
  const changeFavourite = useVendorFavourite(`cuisine-${cuisineId}`);
  if (status === 'loading' && !known) {
    return <ActivityIndicator size="small" />;
  }
  if (found.length === 0) {
    return null;
  }

  const isCarousel = found.length >= CAROUSEL_FROM;
  const renderRestaurant = (vendor: Vendor, index: number) => (
    <RestaurantItemCard
      item={{...vendor, favourite: hearts[vendor.id] ?? vendor.favourite}}
      index={index}
      screenName="Movaro AI"
      isHorizontal={isCarousel}
      isHalf={isCarousel}
      v2={v2}
      isMovaroAI
      favouriteAction={changeFavourite}
      style={isCarousel && styles.inCarousel}
    />
  );
  return (
    <View style={styles.card}>
      {isCarousel ? (
        <CardStrip
          data={found}
          keyExtractor={({id}) => `restaurant-${id}`}
          renderItem={renderRestaurant}
          width={CARD_WIDTH}
          gap={wp(10)}
          inset={wp(12)}
          skipAnimation={skipAnimation}
          layoutRtl={layoutRtl}
        />
      ) : (
        <View style={styles.stack}>
          {found.map((vendor, index) => (
            <AnimatedListItem
              key={`restaurant-${vendor.id}`}
              index={index}
              direction="vertical"
              skipAnimation={skipAnimation}>
              {renderRestaurant(vendor, index)}
            </AnimatedListItem>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: wp(16),
    paddingVertical: wp(12),
    borderRadius: 20,
    backgroundColor: WHITE,
    overflow: 'hidden',
  },
  stack: {gap: hp(10), paddingHorizontal: wp(12)},
  inCarousel: {width: CARD_WIDTH, marginEnd: 0},
});
