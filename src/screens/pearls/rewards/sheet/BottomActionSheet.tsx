import {semanticCornerRadius} from '@brevant/design-system';
import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {SaveReceiptButton} from '@/screens/pearls/rewards/receipt/SaveReceiptButton';
import {hp, wp} from '@/utils/sizing';

import {RedeemCheckmarkIcon} from './RedeemCheckmarkIcon';
import {RewardDetails} from './RewardDetails';
import {useFetchRedeemDetails} from './useFetchRedeemDetails';

type Props = {
  title?: string;
  image?: string;
  /** "qr" is the address of a code, which is drawn larger and uncropped; all else is a picture. */
  image_type?: string;
  subtitle?: string;
  description?: string;
  footer?: string;
  voucher?: string;
  isRedeemSuccess?: boolean;
  /** The reward whose details are loaded and shown. */
  redeemable_id?: number | null;
  /** The redemption whose receipt can be saved. */
  downloadId?: number | string;
  downLoadBtnLabel?: string;
  btn_label?: string;
  buttonProps?: Omit<ComponentProps<typeof ButtonV2>, 'onPress' | 'children'>;
  onPress?: (needsAddress: boolean) => void;
  closeModal: () => void;
  skipOverlay?: boolean;
};

/** The club's sheet with one button: for rewards, redemptions, benefits and bubbles. */
export function BottomActionSheet(props: Props) {
  const {title, image, voucher, redeemable_id = null, downloadId, buttonProps} = props;
  const text = useText();
  const insets = useSafeAreaInsets();
  const details = useFetchRedeemDetails(redeemable_id);
  const isCode = props.image_type === 'qr';
  // Only the details say whether a reward is delivered, so nothing is bought without them.
  const press = () =>
    details.error
      ? details.refetch()
      : props.onPress?.(Boolean(details.redeemDetails?.needs_address));

  return (
    <View style={[styles.body, {paddingBottom: insets.bottom + hp(20)}]}>
      {!props.skipOverlay && <View style={[StyleSheet.absoluteFill, styles.overlay]} />}
      {image || props.isRedeemSuccess ? (
        <View style={[styles.frame, isCode && styles.codeFrame]}>
          <Picture
            source={image}
            resizeMode={isCode ? 'contain' : 'cover'}
            style={styles.picture}
          />
          {props.isRedeemSuccess && (
            <View style={styles.check}>
              <RedeemCheckmarkIcon />
            </View>
          )}
        </View>
      ) : null}
      <View style={styles.words}>
        {title ? (
          <CustomText type="H2" textAlign="center" accessibilityRole="header">
            {title}
          </CustomText>
        ) : null}
        <Line type="P1">{props.subtitle}</Line>
        <Line type="P2">{props.description}</Line>
      </View>
      {voucher ? (
        <View style={styles.voucher}>
          <CustomText type="H4" selectable textAlign="center">
            {voucher}
          </CustomText>
        </View>
      ) : null}
      {redeemable_id !== null && <RewardDetails {...details} />}
      <Line type="P3">{props.footer}</Line>
      <View style={styles.buttons}>
        {props.btn_label ? (
          <ButtonV2
            size="medium"
            {...buttonProps}
            isLoading={buttonProps?.isLoading || (details.loading && !buttonProps?.disabled)}
            onPress={press}>
            {props.btn_label}
          </ButtonV2>
        ) : null}
        {downloadId ? (
          <SaveReceiptButton redemptionId={downloadId} label={props.downLoadBtnLabel} />
        ) : null}
      </View>
      <CircleButtonV2
        size="small"
        iconName="ri-close-line"
        accessibilityLabel={text('close', 'Close')}
        onPress={props.closeModal}
        style={styles.close}
      />
    </View>
  );
}

const Line = ({type, children}: {type: 'P1' | 'P2' | 'P3'; children?: string}) =>
  children ? (
    <CustomText type={type} color={pearlsTheme.text_tertiary} textAlign="center" enableHighlight>
      {children}
    </CustomText>
  ) : null;

const styles = StyleSheet.create({
  body: {gap: hp(16), paddingTop: hp(32), paddingHorizontal: wp(26), backgroundColor: colors.white},
  overlay: {backgroundColor: 'rgba(0, 0, 0, 0.025)', pointerEvents: 'none'},
  close: {position: 'absolute', top: wp(16), end: wp(16)},
  frame: {alignSelf: 'center', width: hp(116), height: hp(116), marginTop: hp(10)},
  codeFrame: {width: hp(144), height: hp(144)},
  picture: {flex: 1, borderRadius: semanticCornerRadius.container.s},
  check: {position: 'absolute', top: -hp(6), end: -wp(6)},
  words: {gap: hp(8)},
  voucher: {
    alignSelf: 'center',
    paddingHorizontal: wp(16),
    paddingVertical: hp(8),
    borderRadius: wp(12),
    backgroundColor: '#F3E8FF',
  },
  buttons: {gap: hp(8), marginTop: hp(4)},
});
