import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import type {SavedCard} from '@/records/payment';
import {WalletSheetNavBar} from '@/screens/wallet/visuals/bars';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';

import {SavedCards} from './SavedCards';

type Props = {isOpen: boolean; cards: SavedCard[]; onClose: () => void};

export function SavedCardsSheet({isOpen, cards, onClose}: Props) {
  const text = useText();
  const {c} = useWalletDs();
  const title = text('wallet_Added_Cards', 'My cards');
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      label={title}
      backgroundColor={c['surface/base']}
      header={<WalletSheetNavBar title={title} onClose={onClose} />}>
      <SavedCards cards={cards} />
    </Sheet>
  );
}
