import {ButtonSecondary, typography} from '@brevant/design-system';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {TokenText} from '@/components/TokenText';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {MemberFields} from '@/screens/wallet/family/MemberFields';
import {useFamilyChange} from '@/screens/wallet/family/useFamilyChange';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {fill} from '@/screens/wallet/wording';
import type {TransferSuccess} from '@/store/wallet/walletSlice';

/** Offers to keep the recipient of a transfer in the family. */
export function FamilyOffer({sent, onAdded}: {sent: TransferSuccess; onAdded: () => void}) {
  const text = useText();
  const {c, arabic} = useWalletDs();
  const change = useFamilyChange(onAdded);
  const [typed, setTyped] = useState(sent.recipientName);
  // A recipient without a name is called by their number, which carries marks for its direction.
  const nickname = typed.replace(/[\u2066\u2069]/g, '').trim();
  const name = nickname || sent.recipientName;
  return (
    <View style={[styles.card, {backgroundColor: c['surface/secondary']}]}>
      <View style={styles.texts}>
        <TokenText type={typography.bodyM.bold}>
          {fill(text('wallet_save_name_to_family_list', 'Save {name} to your family list'), {name})}
        </TokenText>
        <TokenText type={typography.bodyS.regular} color="text/secondary">
          {text('wallet_send_faster_next_time', 'Send money faster next time')}
        </TokenText>
      </View>
      <MemberFields isOnCard name={typed} onChangeName={setTyped} number={sent} change={change} />
      <ButtonSecondary
        fullWidth
        type="elevated"
        arabic={arabic}
        label={fill(text('wallet_add_name_to_family', 'Add {name} to Family'), {name})}
        disabled={change.isBusy || nickname === ''}
        onPress={() => {
          haptic('impactLight');
          void change.add(sent, nickname);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({card: {gap: 12, padding: 16, borderRadius: 24}, texts: {gap: 2}});
