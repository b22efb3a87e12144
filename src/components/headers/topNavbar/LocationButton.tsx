import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import PersonPinIcon from '@/components/icons/PersonPinIcon';
import {SECONDARY} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {arabicLine} from '@/i18n/bidi';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {locationName} from './locationName';
import type {LocationProps} from './props';
import type {HeaderLook} from './useHeaderLook';
import {useLocationPress} from './useLocationPress';

/** Where the order goes; a tap changes it. */
export function LocationButton({
  look,
  isLocationReadOnly = false,
  isLocationCentered = false,
  locationNameOverride,
  locationLabel,
  onLocationPressed,
  homeLocationUi = false,
  isFromBuyAndDeliver = false,
}: LocationProps & {look: HeaderLook}) {
  const text = useText();
  const details = useAppSelector(state => state.app.deliveryDetails);
  const isSignedIn = useAppSelector(state => state.auth.isLogin);
  const press = useLocationPress({isFromBuyAndDeliver, onLocationPressed});

  const place =
    locationNameOverride ??
    locationName({details, isSignedIn, isFromBuyAndDeliver, isCentered: isLocationCentered});
  const isUnknown = place === '' && !isLocationReadOnly;
  const name = isUnknown ? text('home_choose_place', 'Choose where to deliver') : arabicLine(place);
  const chevron = (size: number) =>
    !isLocationReadOnly && <Icon name="arrow-down-s-line" size={size} color={look.iconColor} />;

  return (
    <TouchableOpacity
      testID="top_nav_location_button"
      accessibilityRole="button"
      activeOpacity={0.75}
      disabled={isLocationReadOnly}
      onPress={press}
      style={[styles.button, isLocationCentered && styles.centered]}>
      {homeLocationUi ? (
        <View style={styles.row}>
          <CircleButtonV2
            Icon={PersonPinIcon}
            iconSize={wp(16)}
            iconColor={look.iconColor}
            style={[styles.pin, {backgroundColor: look.pillColor}]}
          />
          <CustomText animated type="P1_SB" line={1} style={[styles.name, look.text]}>
            {name}
          </CustomText>
          {chevron(wp(16))}
        </View>
      ) : (
        <>
          {!isUnknown && (!locationNameOverride || locationLabel) && (
            <CustomText type="P2" line={1} color={look.isHero ? look.iconColor : SECONDARY}>
              {locationLabel || text('Delivering_to', 'Delivering to')}
            </CustomText>
          )}
          <View style={styles.row}>
            <CustomText animated type="H5" line={1} style={[styles.name, look.text]}>
              {name}
            </CustomText>
            {chevron(22.5)}
          </View>
        </>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {flexShrink: 1, alignItems: 'flex-start'},
  centered: {alignItems: 'center'},
  row: {flexDirection: 'row', alignItems: 'center', maxWidth: '100%'},
  name: {flexShrink: 1},
  pin: {marginEnd: wp(7)},
});
