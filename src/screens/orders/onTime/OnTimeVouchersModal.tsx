import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {SectionCard} from '@/components/SectionCard';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {OnTimeVouchers} from '@/records/orderTrack';
import {wp} from '@/utils/sizing';

import {onTimeImages} from './onTimeImages';

type Props = {
  vouchersData?: OnTimeVouchers;
  isVisible: boolean;
  /** Clears `isVisible`. It runs again when the sheet has gone. */
  onClose: () => void;
  /** These two leave the sheet open. */
  onMoreDetail: () => void;
  handleGoToVouchers: () => void;
};

/** The vouchers that a late order brings. */
export function OnTimeVouchersModal({vouchersData, isVisible, onClose, ...on}: Props) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  if (!vouchersData) {
    return null;
  }
  const {title, description, items} = vouchersData;
  const isSingle = items.length === 1;
  return (
    <Sheet
      isOpen={isVisible}
      onClose={() => onClose()}
      onClosed={() => onClose()}
      label={title}
      handle="over"
      backgroundColor={colors.background}>
      <SectionCard columnGap={wp(12)} style={[styles.row, styles.header]}>
        <View style={styles.texts}>
          <CustomText type="H3" accessibilityRole="header" color={colors.TextSelected}>
            {title}
          </CustomText>
          <CustomText type="P2" color={colors.TextUnselected}>
            {description}
          </CustomText>
        </View>
        <Picture source={onTimeImages.shield} style={styles.shield} />
      </SectionCard>
      {items.length > 0 && (
        <SectionCard>
          {items.map((item, index) => (
            <View key={index}>
              {index > 0 && <View style={styles.link} />}
              <View style={[styles.row, styles.voucher, isSingle && styles.highlighted]}>
                <View style={styles.circle}>
                  <Picture source={onTimeImages.voucher} style={styles.icon} />
                </View>
                <View style={styles.texts}>
                  <CustomText type="P1_BOLD" color={colors.TextSelected}>
                    {item.title}
                  </CustomText>
                  <CustomText type="P3" color={colors.TextUnselected}>
                    {item.description}
                  </CustomText>
                </View>
              </View>
            </View>
          ))}
        </SectionCard>
      )}
      <SectionCard columnGap={wp(8)} style={[styles.row, styles.end, {paddingBottom: bottom + 16}]}>
        {isSingle ? (
          <ButtonV2 flex size="medium" onPress={on.handleGoToVouchers}>
            {text('go_to_vouchers', 'Go To Vouchers')}
          </ButtonV2>
        ) : (
          <>
            <ButtonV2 flex size="medium" variant="secondary" onPress={on.onMoreDetail}>
              {text('more_detail', 'More Details')}
            </ButtonV2>
            <ButtonV2 flex size="medium" onPress={() => onClose()}>
              {text('got_it', 'Got it')}
            </ButtonV2>
          </>
        )}
      </SectionCard>
    </Sheet>
  );
}

const CIRCLE = wp(48);
const TINT = '#F1E8FB';

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  header: {paddingTop: 32},
  texts: {flex: 1, gap: 4},
  shield: {width: wp(64), height: wp(64)},
  voucher: {gap: wp(12)},
  highlighted: {padding: wp(12), borderRadius: wp(20), backgroundColor: TINT},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: colors.background,
  },
  icon: {width: wp(28), height: wp(28)},
  link: {width: 2, height: wp(20), marginStart: CIRCLE / 2 - 1, backgroundColor: colors.border},
  end: {marginBottom: 0, borderBottomStartRadius: 0, borderBottomEndRadius: 0},
});
