import {Input, typography} from '@brevant/design-system';
import {useIsFocused} from '@react-navigation/native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {FormBones, LoadFailure} from '@/components/LoadStates';
import {TokenText} from '@/components/TokenText';
import {colors} from '@/constants/palette';
import {useResizingWindow} from '@/device/softInputMode';
import {useCurrency} from '@/hooks/useCurrencyFormatter';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {usePayLabel} from '@/payment/methods/usePayLabel';
import {PaymentLayers} from '@/payment/PaymentLayers';
import {Means} from '@/payment/types';
import {useOnFocus, useWalletParams} from '@/screens/wallet/navigation';
import {shownAmount, typedWholeAmount} from '@/screens/wallet/typedAmount';
import {useAvailableText} from '@/screens/wallet/useAvailableText';
import {useWallet} from '@/screens/wallet/useWallet';
import {AmountPresets, IDLE_GREY} from '@/screens/wallet/visuals/AmountPresets';
import {WalletPageNavBar} from '@/screens/wallet/visuals/bars';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {DockedForm, WalletPage} from '@/screens/wallet/visuals/WalletPage';
import {
  recordDepositClicked,
  recordWalletTopupFailed,
  recordWalletTopupSubmitted,
} from '@/store/wallet/walletAnalytics';
import type {WalletData} from '@/store/wallet/walletSlice';

import {TopUpMethods} from './TopUpMethods';
import {resolveWalletTopupPaymentMethod} from './topUpPayment';
import {type TopUp, useTopUp} from './useTopUp';
import {VoucherSheet} from './VoucherSheet';

export default function DepositScreen() {
  const text = useText();
  const params = useWalletParams<'Deposit'>();
  const {walletData, isKnown, status, failure, retry} = useWallet(useIsFocused());
  useResizingWindow();
  useOnFocus(() => recordDepositClicked(params));
  const waiting =
    status === 'failed' ? <LoadFailure message={failure} onRetry={retry} /> : <FormBones />;
  return (
    <WalletPage bar={<WalletPageNavBar title={text('wallet_deposit', 'Top up')} />}>
      {isKnown ? <TopUpForm walletData={walletData} /> : waiting}
    </WalletPage>
  );
}

function TopUpForm({walletData}: {walletData: WalletData}) {
  const text = useText();
  const goBack = useGoBack();
  const {arabic} = useWalletDs();
  const currency = useCurrency();
  const available = useAvailableText();
  const topUp = useTopUp(walletData);
  const {amountText, setAmountText, amount, payment, voucher} = topUp;
  return (
    <>
      <DockedForm button={<TopUpButton topUp={topUp} />}>
        <Input
          arabic={arabic}
          label={text('Amount', 'Amount')}
          caption={available}
          keyboardType="number-pad"
          maxLength={16}
          disabled={voucher.isChosen}
          value={shownAmount(currency, amountText)}
          onChangeText={typed => setAmountText(typedWholeAmount(typed))}
        />
        <AmountPresets
          values={walletData.value?.map(({value}) => value) ?? []}
          amount={amount}
          disabled={voucher.isChosen}
          onPick={setAmountText}
        />
        <TokenText accessibilityRole="header" type={typography.bodyL.bold}>
          {text('wallet_top_up_with', 'Top up with')}
        </TokenText>
        <TopUpMethods topUp={topUp} cards={walletData.cards?.data2 ?? []} />
      </DockedForm>
      <VoucherSheet
        isOpen={voucher.isSheetOpen}
        onClose={() => voucher.showSheet(false)}
        onSubmitted={() =>
          recordWalletTopupSubmitted(amount, resolveWalletTopupPaymentMethod('voucher'))
        }
        onFailed={message => recordWalletTopupFailed(amount, message)}
        onAcknowledged={goBack}
      />
      <PaymentLayers payment={payment} />
    </>
  );
}

function TopUpButton({topUp: {amount, payment, voucher, isReady, pay}}: {topUp: TopUp}) {
  const text = useText();
  const payLabel = usePayLabel(payment, payment.shares.due);
  const amountLabel = amount > 0 ? payLabel : text('wallet_enter_amount', 'Enter an amount');
  const isApplePay = !voucher.isChosen && payment.choice.means === Means.APPLE_PAY;
  const readyColour = isApplePay ? colors.black : colors.primary;
  return (
    <ButtonV2
      testID="top_up_button"
      disabled={!isReady || payment.isBusy}
      onPress={pay}
      labelStyle={!isReady && {color: colors.TextSelected}}
      style={{backgroundColor: isReady ? readyColour : IDLE_GREY}}>
      {voucher.isChosen ? text('wallet_enter_voucher', 'Enter the code') : amountLabel}
    </ButtonV2>
  );
}
