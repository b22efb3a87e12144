import {useIsFocused} from '@react-navigation/native';
import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Layer} from '@/components/LayerHost';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, colors, WHITE} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {resetFlow} from '@/store/app/appSlice';
import {updateOutOfZone} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setIsUnlimitedModalShow, type UnlimitedOpening} from '@/store/modal/modalSlice';
import {wp} from '@/utils/sizing';

type Props = {
  /** The customer goes on. The pop-up has closed, and the cart is marked as out of zone. */
  unlimitedAction?: (opening: UnlimitedOpening) => void;
  /** Offers the way back as a button too. */
  showODZCautionAlert?: boolean;
};

const DIALOG = {role: 'alertdialog', 'aria-modal': true} as const;

/** Asks before vendors beyond the delivery zone are listed. Of all hosts, the one in front shows it. */
export function UnlimitedModal({unlimitedAction, showODZCautionAlert = false}: Props) {
  const dispatch = useAppDispatch();
  const opening = useAppSelector(state => state.modal.unlimitedOpening);
  const popup = useAppSelector(state => state.splash.splashData.outofzone_popup);
  const isFocused = useIsFocused();

  const hide = () => dispatch(setIsUnlimitedModalShow({isUnlimitedModalShow: false}));
  function dismiss() {
    hide();
    dispatch(resetFlow());
  }
  useBackRequest(isFocused && opening !== null, dismiss);
  if (!isFocused || !opening) {
    return null;
  }

  const goOn = () => {
    hide();
    dispatch(updateOutOfZone(true));
    unlimitedAction?.(opening);
  };
  return (
    <Layer>
      <Pressable accessible={false} tabIndex={-1} onPress={dismiss} style={styles.backdrop}>
        <View {...DIALOG} aria-label={popup?.title} style={styles.card}>
          <Picture source={popup?.image} resizeMode="contain" style={styles.picture} />
          <CustomText type="H3" textAlign="center" accessibilityRole="header">
            {popup?.title}
          </CustomText>
          <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
            {popup?.message}
          </CustomText>
          <ButtonV2 onPress={goOn}>{popup?.continueButtonLabel}</ButtonV2>
          {showODZCautionAlert && (
            <ButtonV2 variant="secondary" onPress={dismiss}>
              {popup?.goBackButtonLabel}
            </ButtonV2>
          )}
        </View>
      </Pressable>
    </Layer>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {gap: wp(12), width: '90%', padding: wp(16), borderRadius: 24, backgroundColor: WHITE},
  picture: {height: 183, borderRadius: 16, backgroundColor: BG_DEFAULT},
});
