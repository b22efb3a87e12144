import type {ComponentProps} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PaymentMethod} from '@/constants/payment';

// A plain wallet; the makers' marks need their licence.
const PHONE_WALLET = {variant: 'dark', icon: 'ri-wallet-line'} as const;
const PHONE_WALLETS: string[] = [PaymentMethod.APPLE_PAY, PaymentMethod.GOOGLE_PAY];

type Props = Omit<ComponentProps<typeof ButtonV2>, 'variant' | 'icon'> & {
  /** A `PaymentMethod`. */
  type?: string;
};

/** A pay button that looks like the way of paying. */
export const PaymentButton = ({type = '', ...button}: Props) => (
  <ButtonV2 {...button} {...(PHONE_WALLETS.includes(type) && PHONE_WALLET)} />
);
