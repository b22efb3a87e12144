import {ButtonSecondary, typography} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {TokenText} from '@/components/TokenText';
import {ContactAvatar} from '@/screens/wallet/visuals/ContactAvatar';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {shownName} from '@/screens/wallet/wording';

type Props = {name: string; phone: string; changeLabel: string; onChange?: () => void};

export function TransferRecipientUserCard({name, phone, changeLabel, onChange}: Props) {
  const {c, arabic} = useWalletDs();
  return (
    <View style={[styles.card, {backgroundColor: c['surface/secondary']}]}>
      <ContactAvatar name={name || '#'} />
      <View style={styles.texts}>
        <TokenText type={typography.bodyM.bold} numberOfLines={1}>
          {shownName(name) || phone}
        </TokenText>
        {name !== '' && shownName(name) !== phone && (
          <TokenText type={typography.bodyS.regular} color="text/secondary">
            {phone}
          </TokenText>
        )}
      </View>
      {onChange && (
        <ButtonSecondary
          type="elevated"
          size="sm"
          arabic={arabic}
          label={changeLabel}
          onPress={onChange}
          style={styles.change}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 24},
  texts: {flex: 1},
  change: {alignSelf: 'center'},
});
