import {ButtonPrimary} from '@brevant/design-system';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Form} from '@/components/form/Form';
import {PhoneInput} from '@/components/form/PhoneInput';
import {addressBook} from '@/device/contacts';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {useWalletParams} from '@/screens/wallet/navigation';
import {WalletSheetNavBar} from '@/screens/wallet/visuals/bars';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {WalletPage} from '@/screens/wallet/visuals/WalletPage';
import {fill} from '@/screens/wallet/wording';

import {ContactList} from './ContactList';
import {useRecipientCheck} from './useRecipientCheck';
import {WalletContactNotRegisteredAlert} from './WalletContactNotRegisteredAlert';

/** Whom to send money to, or to add to the family: a typed number, or a contact. */
export default function WalletTransferRecipientScreen() {
  const text = useText();
  const goBack = useGoBack();
  const {arabic} = useWalletDs();
  const isForFamily = useWalletParams<'Gift'>()?.mode === 'addFamily';
  const {checkRecipient, ...check} = useRecipientCheck(isForFamily);
  const [typed, setTyped] = useState({countryCode: '', mobile: ''});

  const checkTyped = () =>
    void checkRecipient(typed.mobile, '', {callingCode: `+${typed.countryCode}`});
  const title = isForFamily
    ? text('wallet_add_family_member', 'Add family member')
    : text('wallet_transfer_to', 'Transfer to');

  return (
    <WalletPage isModal bar={<WalletSheetNavBar title={title} onClose={goBack} />}>
      <View style={styles.entry}>
        <Form onSubmit={checkTyped}>
          <PhoneInput
            autoFocus={false}
            showError={check.error !== null}
            errorMessage={check.error ?? undefined}
            onChangeNumber={entry => {
              setTyped(entry);
              check.onEdit();
            }}
          />
        </Form>
        <ButtonPrimary
          fullWidth
          arabic={arabic}
          label={text('Next', 'Next')}
          loading={check.isBusy}
          onPress={checkTyped}
        />
      </View>
      {addressBook.isAvailable && (
        <ContactList
          onSelectContact={({phone, displayName, callingCode}) =>
            void checkRecipient(phone, displayName, {callingCode, fromContact: true})
          }
        />
      )}
      <WalletContactNotRegisteredAlert
        visible={check.unknownContact !== null}
        title={text('wallet_not_registered_title', 'Not on Movaro yet')}
        message={fill(
          text('wallet_not_registered', '{name} has no Movaro account with this number.'),
          {name: check.unknownContact ?? ''},
        )}
        confirmLabel={text('OK', 'OK')}
        onDismiss={check.dismissUnknownContact}
      />
    </WalletPage>
  );
}

const styles = StyleSheet.create({
  entry: {gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16},
});
