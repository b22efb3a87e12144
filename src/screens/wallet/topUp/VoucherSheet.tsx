import {typography} from '@brevant/design-system';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Form} from '@/components/form/Form';
import {Input} from '@/components/form/Input';
import Loader from '@/components/Loader';
import {Sheet} from '@/components/Sheet';
import {TokenText} from '@/components/TokenText';
import {haptic} from '@/device/haptics';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {WalletSheetTitleBar} from '@/screens/wallet/visuals/bars';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {defaultErrorText} from '@/services/api/errors';
import {useAppDispatch} from '@/store/hooks';
import {voucherRefillApi} from '@/store/wallet/voucherRequests';
import {FIRST_PAGE, getWalletHistory} from '@/store/wallet/walletRequests';
import {typedCode} from '@/utils/digits';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  onSubmitted?: () => void;
  onFailed?: (message: string) => void;
  /** The customer has pressed OK below the good news. */
  onAcknowledged: () => void;
};

/** Puts a voucher into the wallet. */
export function VoucherSheet({isOpen, onClose, onSubmitted, onFailed, onAcknowledged}: Props) {
  const dispatch = useAppDispatch();
  const text = useText();
  const notice = useNotice();
  const {c} = useWalletDs();
  const {send, isBusy} = useSend();
  const title = text('redeem_voucher', 'Redeem Voucher');
  const [error, setError] = useState('');

  function refuse(message: string) {
    onFailed?.(message);
    setError(message);
    notice(message, {isDismissible: true});
    // The voucher may have been credited all the same: a code that arrives twice is refused as used.
    void dispatch(getWalletHistory(FIRST_PAGE));
  }

  const voucherRefill = (voucher_code: string) =>
    send({
      request() {
        haptic('impactLight');
        onSubmitted?.();
        return dispatch(voucherRefillApi({voucher_code})).unwrap();
      },
      keep: ({success}) => success && void dispatch(getWalletHistory(FIRST_PAGE)),
      onDone({success, message_en}) {
        if (success) {
          onClose();
          notice(message_en || 'succeeded', {isDismissible: true, onOk: onAcknowledged});
        } else {
          refuse(message_en || defaultErrorText());
        }
      },
      onFailed: refuse,
    });

  return (
    <>
      <Sheet
        isOpen={isOpen}
        onClose={onClose}
        onClosed={() => setError('')}
        label={title}
        backgroundColor={c['surface/base']}
        header={<WalletSheetTitleBar title={title} onClose={onClose} />}>
        <VoucherForm error={error} onEdit={() => setError('')} onRedeem={voucherRefill} />
      </Sheet>
      {isBusy && <Loader />}
    </>
  );
}

type FormProps = {error: string; onEdit: () => void; onRedeem: (code: string) => unknown};

function VoucherForm({error, onEdit, onRedeem}: FormProps) {
  const text = useText();
  const [code, setCode] = useState('');
  const redeem = () => code !== '' && onRedeem(typedCode(code));
  return (
    <View style={styles.form}>
      <Form onSubmit={redeem}>
        <Input
          label={text('voucher_number', 'Voucher Number')}
          value={code}
          error={error !== ''}
          autoCapitalize="characters"
          autoCorrect={false}
          onChangeText={typed => {
            setCode(typed.replace(/\s+/g, ' ').trim());
            onEdit();
          }}
        />
      </Form>
      {error !== '' && (
        <TokenText accessibilityRole="alert" type={typography.bodyS.regular} color="text/error">
          {error}
        </TokenText>
      )}
      <ButtonV2 disabled={code === ''} onPress={redeem}>
        {text('redeems', 'Redeem')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({form: {gap: 12, padding: 16}});
