import {roundedTop} from '@/components/cardOptions';
import type {Entry, Screens} from '@/components/screenStack';
import type {WalletParams} from '@/navigation/verticalParams';
import {missingScreen} from '@/screens/missing/shared/missingScreen';
import {bare} from '@/store/services/outsideParams';
import {wp} from '@/utils/sizing';

const sheet: Entry<object>['options'] = {presentation: 'modal', ...roundedTop(wp(32))};

export const walletScreens: Screens<WalletParams> = {
  Wallet: {component: missingScreen, signIn: true, again: 'back'},
  WalletTransactions: {component: missingScreen, signIn: true, options: sheet},
  Gift: {component: missingScreen, signIn: true, options: sheet},
  WalletTransferAmount: {component: missingScreen, signIn: true},
  WalletAddFamilyMember: {component: missingScreen, signIn: true, options: sheet},
  WalletEditFamilyMember: {component: missingScreen, signIn: true, options: sheet},
  Deposit: {component: missingScreen, signIn: true, accept: bare},
};
