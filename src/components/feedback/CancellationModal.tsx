import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import Button from '@/components/buttons/Button';
import {CustomText} from '@/components/CustomText';
import {Layer} from '@/components/LayerHost';
import {useUnreadGuard} from '@/components/secondPress';
import {useDismissal} from '@/components/sheet/openSheets';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

type Props = {
  visible: boolean;
  title: string;
  description: string;
  submitText: string;
  closeText?: string;
  onSubmit?: () => void;
  /** Also answers Back. */
  onClose?: () => void;
  isLoading?: boolean;
  modalContainerStyle?: StyleProp<ViewStyle>;
  modalOverlayStyle?: StyleProp<ViewStyle>;
};

/** Asks before a booking is cancelled. */
export function CancellationModal(props: Props) {
  return (
    props.visible && (
      <Layer>
        <Dialog {...props} />
      </Layer>
    )
  );
}

function Dialog({onSubmit, onClose, isLoading = false, ...props}: Props) {
  useDismissal(true, () => onClose?.());
  useUnreadGuard();
  const busy = {isLoading, disabled: isLoading};
  const submit = {...busy, text: props.submitText, onPress: onSubmit, shadow: true};
  return (
    <Animated.View entering={FadeIn} style={[styles.overlay, props.modalOverlayStyle]}>
      <View role="alertdialog" aria-modal style={[styles.box, props.modalContainerStyle]}>
        <CustomText type="H3" textAlign="center" accessibilityRole="header">
          {props.title}
        </CustomText>
        <CustomText type="P2_MEDIUM" textAlign="center" color={colors.TextUnselected}>
          {props.description}
        </CustomText>
        {onSubmit && onClose ? (
          <View style={styles.buttons}>
            <Button
              {...busy}
              text={props.closeText ?? ''}
              onPress={onClose}
              style={[styles.small, styles.close]}
            />
            <Button {...submit} style={styles.small} />
          </View>
        ) : (
          <Button {...submit} style={styles.wide} />
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  box: {
    width: '90%',
    maxHeight: '90%',
    gap: wp(12),
    padding: wp(12),
    paddingVertical: wp(20),
    borderRadius: wp(24),
    backgroundColor: colors.white,
  },
  buttons: {flexDirection: 'row', justifyContent: 'space-between'},
  small: {width: wp(80), height: wp(30), borderRadius: 100},
  close: {backgroundColor: colors.ListItemBG, color: colors.black},
  wide: {alignSelf: 'center', width: wp(311), height: wp(48), borderRadius: 100},
});
