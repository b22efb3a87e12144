import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {type ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {glyphNamed} from '@/components/glyphs';
import {Icon} from '@/components/Icon';
import {PictureCarousel} from '@/components/images/PictureCarousel';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {Picture} from '@/components/Picture';
import {RichText} from '@/components/richText/RichText';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {BoatsListItem} from '@/screens/boats/landing/BoatsListItem';
import {recordFlowStep} from '@/store/app/recordFlowStep';
import {type SelectedBoat, selectBoatsState, setSelectedBoat} from '@/store/boats/boatsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {BookingSheet} from './BookingSheet';
import {Faq} from './Faq';

/** The boat that is open, with the way to book it. */
export default function BoatsDetailScreen() {
  const text = useText();
  const navigation = useNavigation();
  const boat = useAppSelector(state => selectBoatsState(state).selectedBoat);
  return boat ? (
    <BoatPage boat={boat} />
  ) : (
    // The page was opened by its address: a boat is chosen from the list.
    <Page title={text('boat_booking_header', 'Boat Booking')}>
      <NothingHere
        icon="route-line"
        title={text('boat_none_open', 'Choose a boat first')}
        action={{
          label: text('our_boats', 'Our Boats'),
          onPress: () => navigation.navigate('Boats', {screen: 'BoatsPlatformScreen'}),
        }}
      />
    </Page>
  );
}

const SCROLL_DELAY_MS = 100;

function BoatPage({boat}: {boat: SelectedBoat}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {currency} = useCurrencyFormatter();
  const scroll = useRef<ScrollView>(null);
  const [isBooking, setBooking] = useState(false);
  // The list may know more of a boat than the strip of other boats did.
  const known = useAppSelector(state =>
    selectBoatsState(state).boatsList.find(({slug}) => slug === boat.slug),
  );
  const {images = [], amenities = [], faq = [], other_boats: others = []} = known ?? boat;
  const {description, address, map_image, price_categories} = known ?? boat;

  function openOther(other: SelectedBoat) {
    haptic('impactLight');
    dispatch(setSelectedBoat(other));
    setTimeout(() => scroll.current?.scrollTo({y: 0, animated: true}), SCROLL_DELAY_MS);
    const {id, title, price} = other;
    dispatch(
      recordFlowStep('Selected boat', {
        'Screen Name': 'Boats Details',
        id,
        Name: title,
        Price: price,
      }),
    );
  }
  function book() {
    haptic('impactLight');
    setBooking(true);
    dispatch(
      recordFlowStep('Clicked Book Boat', {
        'Screen Name': 'Boats Details',
        boat_id: boat.id,
        boat_name: boat.title,
      }),
    );
  }
  return (
    <Page
      title={boat.title}
      footer={
        <PageFooter
          total={
            boat.price === undefined ? undefined : `${text('from', 'From')} ${currency(boat.price)}`
          }>
          <ButtonV2 size="medium" onPress={book}>
            {text('book_now', 'Book now')}
          </ButtonV2>
        </PageFooter>
      }>
      <PageScroll ref={scroll}>
        {images.length > 0 && (
          <PictureCarousel
            key={boat.slug}
            pictures={images}
            label={boat.title}
            height={220}
            borderRadius={normalize(24)}
          />
        )}
        {description ? (
          <Card title={boat.title}>
            <RichText html={description} />
          </Card>
        ) : null}
        {amenities.length > 0 && (
          <Card title={text('Amenities', 'Amenities')}>
            {amenities.map(({icon, name}) => (
              <View key={name} style={styles.amenity}>
                {icon ? <Icon name={glyphNamed(icon) ? icon : 'check-line'} size={wp(18)} /> : null}
                <CustomText type="P2">{name}</CustomText>
              </View>
            ))}
          </Card>
        )}
        {address ? (
          <Card title={text('boat_meeting_point', 'Meeting point')}>
            <Picture source={map_image} style={styles.map} />
            <CustomText type="P2" color={colors.TextUnselected}>
              {address}
            </CustomText>
          </Card>
        ) : null}
        {faq.length > 0 && (
          <Faq
            key={`faq ${boat.slug}`}
            faqData={faq}
            title={text('boat_questions', 'Good to know')}
          />
        )}
        {others.length > 0 && (
          <Card title={text('other_boats', 'Other boats')}>
            <View style={styles.others}>
              {others.map(other => (
                <View key={other.slug} style={styles.other}>
                  <BoatsListItem item={other} onPress={() => openOther(other)} />
                </View>
              ))}
            </View>
          </Card>
        )}
      </PageScroll>
      <BookingSheet
        key={boat.slug}
        boat={boat}
        ownPackages={price_categories}
        isOpen={isBooking}
        onClose={() => setBooking(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  amenity: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  map: {
    width: '100%',
    height: hp(120),
    borderRadius: normalize(16),
    backgroundColor: colors.border,
  },
  others: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(12)},
  other: {flexGrow: 1, flexBasis: '45%'},
});
