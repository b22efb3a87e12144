import {ButtonPrimary, Input, typography} from '@brevant/design-system';
import {useIsFocused} from '@react-navigation/native';

import Loader from '@/components/Loader';
import {TokenText} from '@/components/TokenText';
import {useCurrency} from '@/hooks/useCurrencyFormatter';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {useWalletParams} from '@/screens/wallet/navigation';
import {shownAmount, typedAmount} from '@/screens/wallet/typedAmount';
import {useAvailableText} from '@/screens/wallet/useAvailableText';
import {useWallet} from '@/screens/wallet/useWallet';
import {AmountPresets} from '@/screens/wallet/visuals/AmountPresets';
import {WalletPageNavBar} from '@/screens/wallet/visuals/bars';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {DockedForm, WalletPage} from '@/screens/wallet/visuals/WalletPage';
import {fill} from '@/screens/wallet/wording';

import {TransferRecipientUserCard} from './TransferRecipientUserCard';
import {useTransfer} from './useTransfer';

const DEFAULT_PRESETS = [10, 20, 50, 100];

export default function WalletTransferAmountScreen() {
  const text = useText();
  const goBack = useGoBack();
  const {arabic} = useWalletDs();
  const currency = useCurrency();
  const available = useAvailableText();
  const params = useWalletParams<'WalletTransferAmount'>();
  const presets = useWallet(useIsFocused()).walletData.value?.map(({value}) => value) ?? [];
  const {isMember, phoneLabel, amountText, amount, changeAmount, error, isBusy, transfer} =
    useTransfer(params);

  const label =
    amount > 0
      ? fill(text('wallet_transfer_amount', 'Transfer {currency} {amount}'), {currency, amount})
      : text('wallet_enter_amount', 'Enter an amount');
  const button = (
    <ButtonPrimary
      fullWidth
      arabic={arabic}
      label={label}
      loading={isBusy}
      disabled={isBusy || amount <= 0}
      onPress={() => void transfer()}
    />
  );
  return (
    <WalletPage bar={<WalletPageNavBar title={text('wallet_transfer', 'Transfer')} />}>
      <DockedForm button={button}>
        <TokenText accessibilityRole="header" type={typography.bodyL.bold}>
          {text('wallet_transfer_to', 'Transfer to')}
        </TokenText>
        <TransferRecipientUserCard
          name={params.recipientName ?? ''}
          phone={phoneLabel}
          changeLabel={text('wallet_change', text('Change', 'Change'))}
          onChange={isMember ? undefined : goBack}
        />
        <TokenText accessibilityRole="header" type={typography.bodyL.bold}>
          {text('amount', 'Amount')}
        </TokenText>
        <Input
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the page is opened to type the amount
          autoFocus
          arabic={arabic}
          label={text('Amount', 'Amount')}
          keyboardType="decimal-pad"
          maxLength={16}
          value={shownAmount(currency, amountText)}
          onChangeText={typed => changeAmount(typedAmount(typed))}
          error={error !== null}
          errorMessage={error ?? undefined}
          caption={available}
        />
        <AmountPresets
          values={presets.length > 0 ? presets : DEFAULT_PRESETS}
          amount={amount}
          onPick={changeAmount}
        />
      </DockedForm>
      {/* Who left now would not learn how it ended, and might send it again. */}
      {isBusy && <Loader />}
    </WalletPage>
  );
}
