import {ButtonPrimary, ButtonSecondary, semanticSize, typography} from '@brevant/design-system';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {TokenText} from '@/components/TokenText';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {useReturnHome, useWalletParams} from '@/screens/wallet/navigation';
import {WalletSheetNavBar} from '@/screens/wallet/visuals/bars';
import {ContactAvatar} from '@/screens/wallet/visuals/ContactAvatar';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {WalletDialog} from '@/screens/wallet/visuals/WalletDialog';
import {DockedForm, WalletPage} from '@/screens/wallet/visuals/WalletPage';
import {fill, formatPhoneLabel} from '@/screens/wallet/wording';

import {MemberFields} from './MemberFields';
import {HOME_CALLING_CODE} from './memberNumber';
import {useFamilyChange} from './useFamilyChange';

export default function WalletEditFamilyMemberScreen() {
  const text = useText();
  const goBack = useGoBack();
  const {c, arabic} = useWalletDs();
  const params = useWalletParams<'WalletEditFamilyMember'>();
  const {name: savedName = '', mobile = '', callingCode = HOME_CALLING_CODE} = params;
  const {family_member_id: id} = params;
  const change = useFamilyChange(useReturnHome());
  const [name, setName] = useState(savedName);
  const [isConfirming, setConfirming] = useState(false);
  const nickname = name.trim();
  const knownAs = savedName.trim() || formatPhoneLabel(callingCode, mobile);

  async function remove() {
    await change.remove(id, knownAs);
    setConfirming(false);
  }

  const button = (
    <ButtonPrimary
      fullWidth
      arabic={arabic}
      label={text('wallet_save_changes', 'Save changes')}
      loading={change.isBusy && !isConfirming}
      disabled={change.isBusy || nickname === '' || nickname === savedName.trim()}
      onPress={() => void change.rename(id, nickname)}
    />
  );
  const title = text('wallet_edit_family_member', 'Edit family member');
  return (
    <WalletPage isModal bar={<WalletSheetNavBar title={title} onClose={goBack} />}>
      <DockedForm button={button}>
        <ContactAvatar name={name} look="page" />
        <MemberFields
          name={name}
          onChangeName={setName}
          number={{mobile, callingCode}}
          change={change}
        />
        <Pressable
          accessibilityRole="button"
          disabled={change.isBusy}
          onPress={() => setConfirming(true)}
          style={[styles.remove, {backgroundColor: c['surface/secondary']}]}>
          <TokenText type={typography.bodyM.bold} color="text/destructive">
            {text('wallet_remove_from_family', 'Remove from family')}
          </TokenText>
        </Pressable>
      </DockedForm>
      {isConfirming && (
        <WalletDialog
          title={fill(text('wallet_remove_title', 'Remove {name}?'), {name: knownAs})}
          message={text('wallet_remove_message', 'You can still send money to their number.')}
          dismissLabel={text('Close', 'Close')}
          onDismiss={() => setConfirming(false)}>
          <View style={styles.answers}>
            <ButtonSecondary
              arabic={arabic}
              label={text('CANCEL', 'Cancel')}
              onPress={() => setConfirming(false)}
              style={styles.answer}
            />
            <ButtonPrimary
              arabic={arabic}
              label={text('Remove', 'Remove')}
              loading={change.isBusy}
              onPress={() => void remove()}
              style={styles.answer}
            />
          </View>
        </WalletDialog>
      )}
    </WalletPage>
  );
}

const styles = StyleSheet.create({
  remove: {
    alignItems: 'center',
    justifyContent: 'center',
    height: semanticSize.component.l,
    marginTop: 8,
    borderRadius: 999,
  },
  answers: {flexDirection: 'row', gap: 8},
  answer: {flex: 1, height: semanticSize.component.l, paddingHorizontal: 8},
});
