import {typography} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';

import {useWalletDs} from './useWalletDs';

export function EmptyBadge({icon, label}: {icon: string; label: string}) {
  const {c} = useWalletDs();
  return (
    <View style={styles.box}>
      <View aria-hidden style={[styles.badge, {backgroundColor: c['surface/brand-tint']}]}>
        <Icon name={icon} size={36} color={c['icon/brand']} />
      </View>
      <TokenText type={typography.bodyM.bold} isCentred>
        {label}
      </TokenText>
    </View>
  );
}

export function NoCards() {
  const text = useText();
  return <EmptyBadge icon="bank-card" label={text('no_card_added_yet')} />;
}

export function NoTransactions() {
  const text = useText();
  return <EmptyBadge icon="file-text" label={text('no_transactions_yet')} />;
}

const styles = StyleSheet.create({
  box: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24},
  badge: {alignItems: 'center', justifyContent: 'center', width: 80, height: 80, borderRadius: 40},
});
