import {StyleSheet} from 'react-native';

import {typography} from '@/components/theme';
import {BLACK, PRIMARY, WHITE} from '@/constants/palette';
import {deviceInfo} from '@/device/deviceInfo';
import {isRTL} from '@/device/direction';
import {normalize, wp} from '@/utils/sizing';

const isIos = deviceInfo.systemName === 'ios';

/** Shared by the rating sheets and other sheets that fill the screen. */
export const ratingSheetStyles = StyleSheet.create({
  container: {width: '100%', height: '100%', backgroundColor: WHITE},
  backButton: {
    position: 'absolute',
    zIndex: 1,
    start: 15,
    top: isIos ? 40 : 22,
    width: wp(40),
    height: wp(40),
    borderRadius: 44,
    backgroundColor: WHITE,
    elevation: 5,
    transform: [{scaleX: isRTL() ? -1 : 1}],
  },
  skipButton: {position: 'absolute', end: 15, top: isIos ? 60 : 35},
  skipButtonText: {...typography.P1_MEDIUM, color: '#2101E5'},
  imageContainer: {width: '100%', height: 470, marginBottom: 20},
  title: {...typography.H2, color: BLACK, textAlign: 'center', lineHeight: normalize(28)},
  subtitle: {...typography.P2, color: BLACK, textAlign: 'center'},
  button: {
    position: 'absolute',
    bottom: isIos ? 40 : 20,
    width: '100%',
    borderRadius: 10,
    backgroundColor: PRIMARY,
  },
  buttonText: {...typography.P1_BOLD, color: WHITE},
});
