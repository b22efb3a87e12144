import {StyleSheet, View} from 'react-native';

import Loader from '@/components/Loader';
import type {SavedCard} from '@/records/payment';
import {NoCards} from '@/screens/wallet/visuals/EmptyBadge';

import {useCardDelete} from './useCardDelete';
import {WalletSavedCardRow} from './WalletSavedCardRow';

export function SavedCards({cards}: {cards: SavedCard[]}) {
  const {onDelete, isBusy} = useCardDelete();
  return (
    <View style={styles.list}>
      {cards.length === 0 && <NoCards />}
      {cards.map(card => (
        <WalletSavedCardRow key={card.id} card={card} onDelete={onDelete} />
      ))}
      {isBusy && <Loader />}
    </View>
  );
}

const styles = StyleSheet.create({list: {flexGrow: 1, paddingHorizontal: 16, paddingBottom: 24}});
