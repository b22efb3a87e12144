/*
 * Tells the customer that a hotel booking is complete and offers two ways on: home, or the
 * bookings. `isMovaroAI` from the route decides where Back and the bookings button lead. Both
 * buttons go through `leaving`, which vibrates and then makes the move, while Back makes its move
 * directly.
 */
import {useIsFocused} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageHeading} from '@/components/headers/PageHeading';
import {Icon} from '@/components/Icon';
import {PageFooter} from '@/components/PageFooter';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {haptic} from '@/device/haptics';
import {leaveAssistantPages, resetTo} from '@/hooks/moves';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import {useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {NightTown} from './NightTown';

/**
 * Used by the first button whatever `isMovaroAI` says, and by Back only outside the chat. A
 * customer who came from the chat can thus still go home with the button.
 */
const goHome = () => resetTo({name: 'Bottom', params: {screen: 'Home'}});

/** The hotels' own tabs do not open over the chat, their list of bookings does. */
const openBookings = (isMovaroAI?: boolean) =>
  resetTo(
    isMovaroAI
      ? {name: 'Private', params: {screen: 'BookingList'}}
      : {
          name: 'BottomHotel',
          params: {screen: 'BookingDetail', params: {from: 'HotelBookingConfirmed'}},
        },
  );

/**
 * Both the route and its parameters may be missing; `isMovaroAI` is then undefined, and the page
 * behaves as after a booking made outside the chat.
 */
type Props = {route?: {params?: CommonParams['HotelBookingConfirmed']}};

/**
 * Ends a booking. The paid checkout below is left behind for good, whichever way the customer takes;
 * Back leads home, or to the chat in which the hotel was found.
 */
export default function HotelBookingConfirmed({route}: Props) {
  const text = useText();
  const isMovaroAI = route?.params?.isMovaroAI;
  // The picture comes with the splash data and may be absent. `NightTown` then fills the same
  // space, drawn from code, so it needs no download.
  const picture = useAppSelector(
    state => state.splash.splashData.background_image?.hotel_comfirmation_bg,
  );
  // Tied to the focus, so that Back on a page above this one is not taken over from here.
  useBackRequest(useIsFocused(), isMovaroAI ? leaveAssistantPages : goHome);
  // Called while rendering, it only builds the press handler; the move runs at the press. That is
  // why `openBookings` is wrapped in an arrow: called directly, with its argument, it would leave
  // the page during render.
  const leaving = (leave: () => void) => () => {
    haptic('impactLight');
    leave();
  };
  return (
    <View style={styles.page}>
      <FocusedStatusBar barStyle="light-content" />
      <View style={styles.top}>
        {picture ? <Picture source={picture} style={styles.fill} /> : <NightTown />}
      </View>
      <View style={styles.words}>
        <View style={styles.tick}>
          <Icon name="check-line" size={wp(36)} color={colors.primary} />
        </View>
        <PageHeading type="H2" textAlign="center">
          {text('Booking_confirmed', 'Booking confirmed')}
        </PageHeading>
        <CustomText type="P1_MEDIUM" textAlign="center" color={colors.TextSelected}>
          {text('Successfully_completed', 'Successfully completed')}
        </CustomText>
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
          {text(
            'Successfully_completed_desc',
            'We’ve sent a confirmation email with all your booking details',
          )}
        </CustomText>
      </View>
      <PageFooter>
        <ButtonV2 onPress={leaving(goHome)}>{text('Home_for_menu')}</ButtonV2>
        <ButtonV2 variant="primary_text" onPress={leaving(() => openBookings(isMovaroAI))}>
          {text('View_your_booking_details', 'View your booking details')}
        </ButtonV2>
      </PageFooter>
    </View>
  );
}

/**
 * `top` may shrink and `words` may grow: on a low screen the picture gives way before the words
 * do, and on a high one the spare height goes to the words.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.white},
  fill: {flex: 1},
  top: {flexShrink: 1, height: wp(383), backgroundColor: colors.background},
  words: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: hp(8),
    paddingVertical: hp(16),
    paddingHorizontal: wp(32),
  },
  tick: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(72),
    height: wp(72),
    marginBottom: hp(8),
    borderRadius: normalize(20),
    backgroundColor: colors.background,
  },
});
