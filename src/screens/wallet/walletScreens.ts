import {roundedTop} from '@/components/cardOptions';
import {lazyPage} from '@/components/lazyPage';
import type {Entry, Screens} from '@/components/screenStack';
import type {WalletParams} from '@/navigation/verticalParams';
import {bare} from '@/store/services/outsideParams';
import {wp} from '@/utils/sizing';

const sheet: Entry<object>['options'] = {presentation: 'modal', ...roundedTop(wp(32))};

export const walletScreens: Screens<WalletParams> = {
  Wallet: {component: lazyPage(() => import('./home/WalletScreen')), signIn: true, again: 'back'},
  WalletTransactions: {
    component: lazyPage(() => import('./history/WalletTransactionsScreen')),
    signIn: true,
    options: sheet,
  },
  Gift: {
    component: lazyPage(() => import('./recipient/WalletTransferRecipientScreen')),
    signIn: true,
    options: sheet,
  },
  WalletTransferAmount: {
    component: lazyPage(() => import('./transfer/WalletTransferAmountScreen')),
    signIn: true,
  },
  WalletAddFamilyMember: {
    component: lazyPage(() => import('./family/WalletAddFamilyMemberScreen')),
    signIn: true,
    options: sheet,
  },
  WalletEditFamilyMember: {
    component: lazyPage(() => import('./family/WalletEditFamilyMemberScreen')),
    signIn: true,
    options: sheet,
  },
  Deposit: {component: lazyPage(() => import('./topUp/DepositScreen')), signIn: true, accept: bare},
};
