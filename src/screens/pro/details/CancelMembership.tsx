import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {savingsOf} from '@/records/pro';
import {noteRuns} from '@/screens/pro/markedTexts';
import {useAppSelector} from '@/store/hooks';
import {selectSubscriptionDetails} from '@/store/proSubscription/proSubscriptionSelectors';
import {hp} from '@/utils/sizing';

import {ProSubscribedDetailsCard} from './ProSubscribedDetailsCard';

export enum CancelStep {
  SAVINGS = 0,
  REFUND = 1,
  FINAL = 2,
}

type Props = {step: CancelStep; note?: string; refund?: {title?: string; description?: string}};

export function CancelMembership({step, note, refund}: Props) {
  const details = useAppSelector(selectSubscriptionDetails);
  return (
    <View style={styles.column}>
      {step === CancelStep.SAVINGS && (
        <View style={[styles.banner, {backgroundColor: colors.app.pro.light}]}>
          {details?.banner ? (
            <Picture source={{uri: details.banner}} style={StyleSheet.absoluteFill} />
          ) : null}
          <ProSubscribedDetailsCard
            invertColor
            title={savingsOf(details)}
            description={details?.savings?.description}
          />
        </View>
      )}
      {step === CancelStep.REFUND && (
        <View style={styles.refund}>
          {refund?.title ? (
            <View style={styles.amount}>
              <Icon name="bank-card" size={32} color={colors.app.pro.main} />
              <CustomText type="H1">{refund.title}</CustomText>
            </View>
          ) : null}
          {refund?.description ? (
            <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
              {refund.description}
            </CustomText>
          ) : null}
        </View>
      )}
      {step !== CancelStep.FINAL && <View style={styles.divider} />}
      {note ? (
        <CustomText type="P2" textAlign="center" color={colors.secondary.light}>
          {noteRuns(note).map(({text, isBold}, index) =>
            isBold ? (
              <CustomText key={index} type="P2_BOLD" color={colors.TextSelected}>
                {text}
              </CustomText>
            ) : (
              text
            ),
          )}
        </CustomText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {gap: 16},
  banner: {
    justifyContent: 'flex-end',
    height: hp(220),
    paddingBottom: 16,
    borderRadius: 20,
    overflow: 'hidden',
  },
  refund: {alignItems: 'center', gap: 4},
  amount: {flexDirection: 'row', alignItems: 'center', gap: 10},
  divider: {height: 1, backgroundColor: colors.border},
});
