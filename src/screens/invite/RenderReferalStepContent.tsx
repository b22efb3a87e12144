import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {CHARCOL, colors, SUCCESS} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {share} from '@/device/links';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {InviteStep} from '@/records/invite';
import AnalyticService from '@/services/analytics/AnalyticService';
import {reportIfOwnFault} from '@/services/reportError';
import {hp, wp} from '@/utils/sizing';

type Props = {step: InviteStep};

const FIRST_INVITEES = 3;

export function RenderReferalStepContent({step}: Props) {
  switch (step.type) {
    case 'referral':
      return <ReferalStep1 step={step} />;
    case 'invitees':
      return <ReferalStep2 step={step} />;
    case 'wallet':
      return <ReferalStep3 step={step} />;
    default:
      return null;
  }
}

function ReferalStep1({step}: Props) {
  const text = useText();
  const shareCode = () => {
    haptic('impactLight');
    // The code alone still serves a friend.
    const message = step.shareMessage || step.referralCode;
    if (message) {
      share(message).catch((error: unknown) => reportIfOwnFault('Sharing', error));
    }
    AnalyticService.recordEvent('Share Referral Clicked', null, {Screen: 'Invite Friend'});
  };
  return (
    <>
      <View style={[styles.box, styles.code]}>
        <CustomText type="H2" textAlign="center" color={colors.TextSelected} letterSpacing={2}>
          {step.referralCode && `${step.referralCode} `}
        </CustomText>
      </View>
      <ButtonV2 size="medium" testID={`${step.type}_button`} onPress={shareCode}>
        {text('shareCode', 'Share code')}
      </ButtonV2>
    </>
  );
}

function ReferalStep2({step}: Props) {
  const text = useText();
  const [isExpanded, setExpanded] = useState(false);
  const shown = isExpanded ? step.invitees : step.invitees.slice(0, FIRST_INVITEES);
  if (shown.length === 0) {
    return null;
  }
  return (
    <>
      <View style={styles.box}>
        {shown.map(({name, hasOrdered, text: status}, index) => (
          <View key={index} style={styles.row}>
            <Icon
              name={hasOrdered ? 'checkbox-circle-line' : 'time-line'}
              size={wp(22)}
              color={hasOrdered ? SUCCESS : CHARCOL}
            />
            <CustomText type="P2_MEDIUM" line={1} color={colors.TextSelected} style={styles.name}>
              {name}
            </CustomText>
            <CustomText type="P3" color={colors.TextUnselected}>
              {status}
            </CustomText>
          </View>
        ))}
      </View>
      {shown.length < step.invitees.length && (
        <ButtonV2
          variant="secondary"
          size="medium"
          testID={`${step.type}_button`}
          onPress={() => setExpanded(true)}>
          {text('show_all_invitations', 'Show all invitations')}
        </ButtonV2>
      )}
    </>
  );
}

function ReferalStep3({step}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  return (
    <View style={[styles.box, styles.row]}>
      <Icon name="wallet-line" size={wp(22)} color={colors.primary} />
      <CustomText type="P2_MEDIUM" color={colors.TextSelected} style={styles.name}>
        {text('Wallet_in_track', 'Wallet')}
      </CustomText>
      <CustomText type="P1_BOLD" color={colors.TextSelected}>
        {currency(step.walletAmount, {codeLast: true})}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: hp(14),
    paddingVertical: hp(14),
    paddingHorizontal: wp(16),
    borderRadius: wp(16),
    backgroundColor: colors.background,
  },
  code: {minHeight: hp(60), borderWidth: 1, borderStyle: 'dashed', borderColor: colors.graphic},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(10)},
  name: {flex: 1},
});
