import {semanticSpacing, typography} from '@brevant/design-system';
import {type RouteProp, useRoute} from '@react-navigation/native';
import {ScrollView, StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {LoadFailure} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {TokenText} from '@/components/TokenText';
import {useContact} from '@/hooks/useContact';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import type {PearlParams} from '@/navigation/verticalParams';
import type {PartnerVoucherDetail} from '@/records/pearlRewards';
import {SaveReceiptButton} from '@/screens/pearls/rewards/receipt/SaveReceiptButton';
import {TermsLink} from '@/screens/pearls/rewards/sheet/TermsLink';
import {wp} from '@/utils/sizing';

import {useFetchRedeemedPartnerVoucher} from './useRedemptions';
import {VoucherCard} from './VoucherCard';

const {layout} = semanticSpacing;

export default function RedeemedPartnerVoucherScreen() {
  const text = useText();
  const {params} = useRoute<RouteProp<PearlParams, 'PEARL_REDEEMED_PARTNER_VOUCHER'>>();
  const redemptionId = params?.redemptionId;
  const load = useFetchRedeemedPartnerVoucher(redemptionId);
  return (
    <Page isWhite title={text('partner_voucher', 'Your voucher')} load={load}>
      {detail =>
        detail ? (
          <Voucher detail={detail} redemptionId={redemptionId} />
        ) : (
          <LoadFailure message="" onRetry={load.retry} />
        )
      }
    </Page>
  );
}

function Voucher({
  detail,
  redemptionId,
}: {
  detail: PartnerVoucherDetail;
  redemptionId: number | string;
}) {
  const insets = useSafeAreaInsets();
  const contact = useContact();
  const {instruction, terms, support, status} = detail;
  const isActive = status?.is_active ?? true;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.column, {paddingBottom: insets.bottom + layout.l}]}>
      <VoucherCard detail={detail} isActive={isActive} />
      {instruction ? (
        <TokenText
          type={typography.bodyS.regular}
          color="text/secondary"
          isCentred
          style={styles.instruction}>
          {instruction}
        </TokenText>
      ) : null}
      <View style={styles.footer}>
        {isActive && <SaveReceiptButton redemptionId={redemptionId} />}
        <TermsLink content={terms} />
        {support && (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => void (support.phone ? contact.call(support.phone) : contact.callCare())}>
            <TokenText type={typography.bodyS.regular} color="text/secondary" isCentred>
              {support.phone ? `${support.text} ${leftToRight(support.phone)}` : support.text}
            </TokenText>
          </TouchableOpacity>
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: {flexGrow: 1, gap: layout.m, paddingHorizontal: layout.m, paddingTop: layout.xs},
  instruction: {alignSelf: 'center', maxWidth: wp(247)},
  footer: {marginTop: 'auto', gap: layout.m},
});
