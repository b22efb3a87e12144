import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import Loader from '@/components/Loader';
import {Picture} from '@/components/Picture';
import {SheetPane} from '@/components/sheet/SheetPane';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {CancelCheck, CancellationReason} from '@/records/ride';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {validateCancelAction} from '@/store/rideTracking/rideTrackingRequests';
import {selectTrip} from '@/store/rideTracking/rideTrackingSlice';
import {hp, wp} from '@/utils/sizing';

import {useCancelFailure} from './useCancelFailure';

const FORWARD = isRTL() ? 'ri-arrow-left-s-line' : 'ri-arrow-right-s-line';

type Props = {
  tripId: string;
  onChecked: (reasonId: CancellationReason['id'], check: CancelCheck) => void;
};

/** Why the customer cancels. The back end then says whether they may, and at what price. */
export function RideCancelReasons({tripId, onChecked}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const tellFailure = useCancelFailure();
  const {send, isBusy} = useSend();
  const told = useAppSelector(state => selectTrip(state)?.cancellationReasons) ?? [];
  // Without any the customer could not cancel.
  const other = {id: 0, reason_text: text('track_reason_other', 'Another reason')};
  const reasons: CancellationReason[] = told.length > 0 ? told : [other];

  const handleValidateCancellation = (reasonId: CancellationReason['id']) => {
    haptic('impactLight');
    return send({
      request: () => dispatch(validateCancelAction({tripId})).unwrap(),
      onDone: check => onChecked(reasonId, check),
      onFailed: message =>
        tellFailure(message, text('cancel_check_failed', 'Failed to validate cancellation')),
    });
  };
  return (
    <SheetPane showsVerticalScrollIndicator={false} style={styles.list}>
      {reasons.map(({id, image_url, reason_text}, index) => (
        <Pressable
          key={id}
          accessibilityRole="button"
          android_ripple={{color: colors.background}}
          onPress={() => void handleValidateCancellation(id)}
          style={({pressed}) => [
            styles.row,
            index > 0 && styles.line,
            pressed && {backgroundColor: colors.bgColor},
          ]}>
          {image_url ? <Picture source={image_url} style={styles.icon} /> : null}
          <CustomText type="P2_MEDIUM" color={colors.TextSelected} style={styles.text}>
            {reason_text}
          </CustomText>
          <Icon name={FORWARD} size={wp(20)} color={colors.graphic} />
        </Pressable>
      ))}
      {isBusy && <Loader />}
    </SheetPane>
  );
}

const styles = StyleSheet.create({
  list: {maxHeight: 360, borderRadius: 24, backgroundColor: colors.white},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingVertical: hp(16),
    paddingHorizontal: wp(16),
  },
  line: {borderTopWidth: 1, borderTopColor: colors.background},
  icon: {width: 24, height: 24, borderRadius: 4},
  text: {flex: 1},
});
