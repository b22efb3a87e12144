import {ButtonSecondary} from '@brevant/design-system';

import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {WalletDialog} from '@/screens/wallet/visuals/WalletDialog';

type Props = {
  visible: boolean;
  title: string;
  message: string;
  confirmLabel: string;
  onDismiss: () => void;
};

export function WalletContactNotRegisteredAlert({visible, confirmLabel, ...dialog}: Props) {
  const {arabic} = useWalletDs();
  return (
    visible && (
      <WalletDialog {...dialog} dismissLabel={confirmLabel}>
        <ButtonSecondary
          fullWidth
          arabic={arabic}
          label={confirmLabel}
          onPress={dialog.onDismiss}
        />
      </WalletDialog>
    )
  );
}
