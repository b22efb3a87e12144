import {ButtonIconSecondary, typography} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import {CardMark} from '@/payment/methods/marks';
import type {SavedCard} from '@/records/payment';

const VISA = '001';

/** Unlike the checkout, the wallet takes an unknown card for a Mastercard. */
export const isMastercard = ({card_type}: SavedCard) => card_type !== VISA;

type Props = {card: SavedCard; onDelete: (card: SavedCard) => void};

export function WalletSavedCardRow({card, onDelete}: Props) {
  const text = useText();
  return (
    <View style={styles.row}>
      <CardMark isMastercard={isMastercard(card)} />
      <View style={styles.texts}>
        <TokenText type={typography.bodyM.medium}>
          {isMastercard(card) ? 'Mastercard' : 'Visa'}
        </TokenText>
        <TokenText type={typography.bodyS.regular}>{card.card_number}</TokenText>
      </View>
      <ButtonIconSecondary
        size="md"
        icon={<Icon name="delete-bin" />}
        accessibilityLabel={`${text('delete_card_title', 'Delete Card')} ${card.card_number.slice(-4)}`}
        onPress={() => onDelete(card)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10},
  texts: {flex: 1, alignItems: 'flex-start'},
});
