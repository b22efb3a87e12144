import {useRef} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CustomTextInput, type TextField} from '@/components/CustomTextInput';
import {useFocusWhenShown} from '@/components/form/fieldFocus';
import {Icon, IconOrDrawing} from '@/components/Icon';
import PersonPinIcon from '@/components/icons/PersonPinIcon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {hasMouse} from '@/device/keys';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectRideBooking,
  setCurrentSnap,
  setShowDropOffAddressModal,
  setShowPickUpAddressModel,
} from '@/store/rideBooking/rideBookingSlice';
import {hp, wp} from '@/utils/sizing';

import type {RideField, RideSearch} from './useRideSearch';

type Props = {
  type?: RideField;
  /** Shows what is chosen; a tap opens the fields. */
  expand?: boolean;
  search: RideSearch;
  style?: StyleProp<ViewStyle>;
};

/** One of the two fields in which a ride's places are looked for. */
export function PickDropLocation({type = 'PICK', expand = false, search, style}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const input = useRef<TextField>(null);
  const isChosen = useAppSelector(selectRideBooking).focusedField === type;
  const shown = search.textIn(type);
  const placeholder =
    type === 'PICK'
      ? text('default_current_location', 'Current Location')
      : text('default_drop_location', 'Where to?');

  // With a real keyboard the frame means that one can type. The map stays until somebody does.
  const isReady = isChosen && !expand && hasMouse();
  useFocusWhenShown(input, isReady);
  // From a typed pick-up the Tab key leads to what was found for it: the other field would end the search.
  const isPassed =
    type === 'DROP' && search.edited === 'PICK' && search.status !== 'idle' && hasMouse();

  const press = () => {
    if (expand) {
      dispatch(setCurrentSnap(1));
      dispatch(setShowPickUpAddressModel(false));
      dispatch(setShowDropOffAddressModal(false));
    } else if (!input.current?.isFocused()) {
      input.current?.focus();
      AnalyticService.recordEvent('go_booking_where_to_focus', null, {screen_name: 'Ride', type});
    }
  };
  const clearText = () => {
    haptic('impactLight');
    search.clear(type);
    input.current?.focus();
  };
  return (
    <Pressable
      accessible={expand}
      tabIndex={expand ? 0 : -1}
      accessibilityRole={expand ? 'button' : undefined}
      testID="search_bar_textfield"
      onPress={press}
      style={[styles.pill, isChosen && !expand && styles.chosen, style]}>
      <IconOrDrawing
        icon={type === 'PICK' ? PersonPinIcon : 'flag-line'}
        size={wp(20)}
        color={colors.black}
      />
      {expand ? (
        <CustomText type="P1_MEDIUM" line={1} color={colors.TextSelected} style={styles.field}>
          {shown || placeholder}
        </CustomText>
      ) : (
        <CustomTextInput
          ref={input}
          type="P1_MEDIUM"
          color={colors.TextSelected}
          tabIndex={isPassed ? -1 : undefined}
          accessibilityLabel={placeholder}
          accessibilityHint={text('ride_search_hint', 'Type the name of a place')}
          placeholder={placeholder}
          value={shown}
          autoCorrect={false}
          selectTextOnFocus
          onFocus={() => isReady || search.enter(type)}
          onChangeText={next => search.type(type, next)}
          style={[styles.field, styles.input]}
        />
      )}
      {shown !== '' && !expand && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('clear', 'Clear')}
          testID="empty_search_button"
          hitSlop={12}
          onPress={clearText}>
          <Icon name="close-circle-fill" size={wp(20)} color={colors.TextUnselected} />
        </Pressable>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: hp(48),
    paddingHorizontal: wp(14),
    borderWidth: 2,
    borderColor: colors.background,
    borderRadius: 99,
    backgroundColor: colors.background,
  },
  chosen: {borderColor: colors.primary},
  // A browser's field is otherwise as wide as twenty letters.
  field: {flex: 1, minWidth: 0},
  input: {height: hp(44)},
});
