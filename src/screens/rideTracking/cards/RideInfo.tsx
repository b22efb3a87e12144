import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {FormInputs} from '@/components/form/FormInputs';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {TripStatus} from '@/constants/trip';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {inOrder} from '@/i18n/bidi';
import type {Trip} from '@/records/ride';
import {useRateRide} from '@/screens/rideTracking/rating/useRateRide';
import {StatusMeter} from '@/screens/rideTracking/shared/StatusMeter';
import {useBookAgain} from '@/screens/rideTracking/useBookAgain';
import {useAppSelector} from '@/store/hooks';
import {selectTrip} from '@/store/rideTracking/rideTrackingSlice';
import {hp, wp} from '@/utils/sizing';

import {DriverPhoto} from './DriverPhoto';
import {TripCard} from './TripCard';

type Props = {
  title?: string;
  subtitle?: string;
  /** Of a trip under way; a completed one needs none. */
  status?: string;
  isCompleted?: boolean;
  isCanceled?: boolean;
  rating?: Trip['ratingStars'];
  driver?: Trip['driver'];
  vehicle?: Trip['vehicle'];
  rebook?: Trip['rebook'];
};

/** The head of a trip: how far it has come, who drives which car, and the stars for it. */
export function RideInfo({
  title,
  subtitle,
  status,
  isCompleted = false,
  isCanceled = false,
  rating,
  driver,
  vehicle,
  rebook,
}: Props) {
  const heading = isCanceled ? vehicle?.displayModel : title;
  const shownStatus = isCompleted ? TripStatus.COMPLETED : status;
  return (
    <TripCard>
      {heading || subtitle ? (
        <View style={styles.head}>
          {isCanceled && (
            <View style={styles.cross}>
              <Icon name="ri-close-line" size={wp(28)} color={colors.red.tag} />
            </View>
          )}
          {heading ? (
            <CustomText
              type="H3"
              textAlign="center"
              color={colors.TextSelected}
              accessibilityRole="header">
              {heading}
            </CustomText>
          ) : null}
          {subtitle ? (
            <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
              {subtitle}
            </CustomText>
          ) : null}
        </View>
      ) : null}
      {!isCanceled && (
        <>
          {shownStatus !== undefined && (
            <View style={styles.meter}>
              <StatusMeter status={shownStatus} />
            </View>
          )}
          {vehicle && <Car driver={driver} vehicle={vehicle} />}
          {isCompleted && rating?.isEnabled ? <Stars given={rating.displayRating ?? 0} /> : null}
          {rebook?.isEnabled ? <Rebook label={rebook.title} /> : null}
        </>
      )}
    </TripCard>
  );
}

type CarProps = {driver: Trip['driver']; vehicle: NonNullable<Trip['vehicle']>};

/** With the driver, unless a card of their own follows. */
function Car({driver, vehicle: {displayModel, color, plate, imageUrl}}: CarProps) {
  const [title, line] = driver
    ? [driver.displayName || driver.name, [displayModel, color].filter(Boolean).join(' · ')]
    : [displayModel, color];
  const picture = imageUrl ? (
    <Picture
      source={imageUrl}
      resizeMode="contain"
      style={driver ? styles.carPicture : styles.carAlone}
    />
  ) : null;
  return (
    <View style={styles.car}>
      {driver ? <DriverPhoto source={driver.imageUrl} size={wp(64)} /> : picture}
      <View style={styles.texts}>
        <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected}>
          {title}
        </CustomText>
        <CustomText type="P3" line={2} color={colors.TextUnselected}>
          {line}
        </CustomText>
      </View>
      <View style={styles.look}>
        {driver && picture}
        {plate ? (
          <View style={styles.plate}>
            <CustomText type="P2_BOLD" color={colors.TextSelected}>
              {inOrder(plate)}
            </CustomText>
          </View>
        ) : null}
      </View>
    </View>
  );
}

/** A tap on a star opens the rating with it; given stars only show. */
function Stars({given}: {given: number}) {
  const text = useText();
  const rate = useRateRide();
  return (
    <View style={styles.stars}>
      <CustomText type="P2_MEDIUM" color={colors.TextSelected}>
        {given > 0
          ? text('your_rating', 'Your rating')
          : text('rate_your_ride', 'How was your ride')}
      </CustomText>
      <FormInputs.Rating value={given} gap={12} setValue={given > 0 ? undefined : rate} />
    </View>
  );
}

function Rebook({label}: {label?: string}) {
  const text = useText();
  const bookAgain = useBookAgain();
  const ride = useAppSelector(state => selectTrip(state)?.ride);
  return (
    <ButtonV2
      size="small"
      variant="secondary"
      icon="ri-restart-line"
      onPress={() => {
        haptic('impactLight');
        bookAgain(ride);
      }}>
      {label || text('book_again', 'Book Again')}
    </ButtonV2>
  );
}

const styles = StyleSheet.create({
  head: {alignItems: 'center', gap: 4},
  cross: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(54),
    height: wp(54),
    marginBottom: hp(8),
    borderRadius: wp(27),
    backgroundColor: colors.red.light,
  },
  meter: {flexDirection: 'row', gap: 4},
  car: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    padding: 12,
    borderRadius: 24,
    backgroundColor: colors.background,
  },
  look: {alignItems: 'center'},
  carPicture: {width: wp(64), height: wp(29), marginBottom: 5},
  carAlone: {width: wp(64), height: wp(40)},
  texts: {flex: 1, gap: 2},
  plate: {
    paddingVertical: hp(6),
    paddingHorizontal: wp(10),
    borderRadius: 8,
    backgroundColor: colors.white,
    ...shadows.card,
  },
  stars: {alignItems: 'center', gap: hp(8)},
});
