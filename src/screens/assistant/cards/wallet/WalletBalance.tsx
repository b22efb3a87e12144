import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {BG_DEFAULT, colors, PRIMARY, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {formatCurrency, readMoney} from '@/i18n/money';
import {assistantWallet} from '@/records/assistantShop';
import {scalar} from '@/records/shape';
import {useOpenInAssistant} from '@/screens/assistant/cards/kit/useOpenInAssistant';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {fromPlaceOrder, selectWalletData} from '@/store/wallet/walletSlice';
import {wp} from '@/utils/sizing';

type Props = {
  /** As the answer has brought it: a record, or the balance alone. */
  wallet_balance?: unknown;
  /** Leaves the balance out and offers what can be done with it. */
  showButtonsOnly?: boolean;
};

type Action = {icon: string; label: string; about: string; onPress: () => void};

/** The customer's wallet in an answer. Without a balance that can be read it shows nothing. */
export function WalletBalance({wallet_balance, showButtonsOnly = false}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const open = useOpenInAssistant();
  const held = useAppSelector(state => selectWalletData(state).current_balance);
  const ownCurrency = useAppSelector(state => state.splash.splashData.currency);
  const canTopUp = useAppSelector(state => state.splash.splashData.enable_wallet_deposit === true);

  const told = assistantWallet.read(wallet_balance) ?? {balance: scalar.read(wallet_balance)};
  const amount = readMoney(told.balance ?? held);
  const currency = told.currency ?? ownCurrency ?? 'QR';
  if (amount === undefined) {
    return null;
  }

  const act = (event: string, go: () => void) => () => {
    haptic('impactLight');
    go();
    AnalyticService.recordEvent(event, null, {
      'Screen Name': 'Movaro AI',
      'Wallet Balance': String(amount),
      Currency: currency,
    });
  };
  const topUp = act('movaro_ai_wallet_top_up_clicked', () => {
    dispatch(fromPlaceOrder(false));
    open('Wallet', 'Deposit', {deposit_click_source: 'other'});
  });
  const send = act('movaro_ai_wallet_send_gift_clicked', () => open('Wallet', 'Gift'));
  const spend = act('movaro_ai_wallet_use_amount_clicked', () => open('Common', 'Basket'));

  if (showButtonsOnly) {
    const actions: (Action | false)[] = [
      canTopUp && {
        icon: 'add',
        label: text('wallet_deposit', 'Top up'),
        about: text('My_wallet', 'My wallet'),
        onPress: topUp,
      },
      {
        icon: 'shopping-bag',
        label: text('Use_Amount', 'Use Amount'),
        about: text('To_Place_order', 'To Place order'),
        onPress: spend,
      },
      {
        icon: 'send-plane',
        label: text('wallet_Send_Gift', 'Send'),
        about: text('To_someone', 'To someone'),
        onPress: send,
      },
    ];
    return (
      <View style={styles.tiles}>
        {actions
          .filter(action => action !== false)
          .map(({icon, label, about, onPress}) => (
            <Pressable key={icon} accessibilityRole="button" onPress={onPress} style={styles.tile}>
              <View style={styles.disc}>
                <Icon name={icon} size={20} color={PRIMARY} />
              </View>
              <CustomText type="P3_BOLD" textAlign="center">
                {label}
              </CustomText>
              <CustomText type="P4" textAlign="center" color={colors.TextUnselected}>
                {about}
              </CustomText>
            </Pressable>
          ))}
      </View>
    );
  }
  return (
    <Card style={styles.card}>
      <View>
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
          {told.label ?? text('your_balance', 'Your Balance')}
        </CustomText>
        <CustomText type="H1" textAlign="center" color={colors.TextSelected}>
          {formatCurrency(amount, currency, {cents: true, codeLast: true})}
        </CustomText>
      </View>
      <View style={styles.buttons}>
        {canTopUp && (
          <ButtonV2 flex isOutlined variant="primary_text" size="medium" icon="add" onPress={topUp}>
            {text('wallet_deposit', 'Top-up')}
          </ButtonV2>
        )}
        <ButtonV2
          flex
          isOutlined
          variant="primary_text"
          size="medium"
          icon="send-plane"
          onPress={send}>
          {text('wallet_Send_Gift', 'Send')}
        </ButtonV2>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: wp(16)},
  buttons: {flexDirection: 'row', gap: wp(10)},
  tiles: {flexDirection: 'row', gap: wp(10), paddingHorizontal: wp(16)},
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    padding: wp(12),
    borderRadius: 20,
    backgroundColor: WHITE,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    marginBottom: 4,
    borderRadius: 20,
    backgroundColor: BG_DEFAULT,
  },
});
