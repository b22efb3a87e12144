import {StyleSheet, TouchableOpacity, View} from 'react-native';
import Animated, {Easing, SlideInDown} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {shadows} from '@/components/theme/shadows';
import {useText} from '@/hooks/useText';
import {showPublicAlertAction} from '@/store/app/appSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

const SLIDE = SlideInDown.duration(350).easing(Easing.bezier(0.32, 0.72, 0, 1));

/** The notice that the app keeps until someone takes it away. */
export function PublicAlertPopup() {
  const text = useText();
  const dispatch = useAppDispatch();
  const alert = useAppSelector(state => state.app.publicAlertState);
  const inset = useSafeAreaInsets().bottom;
  const look = alert.popup_style;
  const action = alert.publicAlerPrimaryButtonTitle;
  const clear = () => void dispatch(showPublicAlertAction());

  return (
    <Animated.View
      entering={SLIDE}
      style={[
        styles.card,
        {
          bottom: alert.publicAlerBottomSpacing ? 90 : Math.max(20, inset),
          backgroundColor: look.popup_bg_color || 'white',
        },
      ]}>
      <View style={styles.row}>
        <CustomText
          accessibilityRole="alert"
          type="P2"
          color={look.popup_text_color || 'black'}
          style={styles.text}>
          {alert.publicAlertText || alert.publicAlertTitle}
        </CustomText>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={text('close', 'Close')}
          style={styles.close}
          onPress={clear}>
          <Icon name="ri-close-line" size={20} color="black" />
        </TouchableOpacity>
      </View>
      {action !== '' && (
        <TouchableOpacity
          testID="popup_action_button"
          accessibilityRole="button"
          accessibilityLabel={action}
          style={styles.action}
          onPress={alert.publicAlertPrimaryAction ?? clear}>
          <CustomText type="P1_SB" color={look.btn_text_color || 'black'} style={styles.link}>
            {action}
          </CustomText>
        </TouchableOpacity>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    width: '90%',
    alignSelf: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    ...shadows.floating,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  text: {flex: 1},
  close: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'rgba(208, 213, 221, 1)',
    borderRadius: 18,
    backgroundColor: 'white',
  },
  action: {alignSelf: 'flex-end'},
  link: {textDecorationLine: 'underline'},
});
