import type {ComponentProps} from 'react';

import {createScreenStack} from '@/components/screenStack';

import {
  WalletTransferErrorSheet,
  WalletTransferFamilyPromptSheet,
  WalletTransferSuccessSheet,
} from './transfer/resultSheets';
import {walletScreens} from './walletScreens';

const WalletStack = createScreenStack(walletScreens, {passesParams: true});

/** The sheets stand beside the stack, because a transfer's own screens are gone when they open. */
export default function WalletNavigator(props: ComponentProps<typeof WalletStack>) {
  return (
    <>
      <WalletStack {...props} />
      <WalletTransferSuccessSheet />
      <WalletTransferFamilyPromptSheet />
      <WalletTransferErrorSheet />
    </>
  );
}
