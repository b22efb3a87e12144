import type {ComponentProps} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PaymentMethod} from '@/constants/payment';

type Look = Pick<ComponentProps<typeof ButtonV2>, 'variant' | 'icon'>;

const LOOKS: Record<string, Look> = {
  [PaymentMethod.APPLE_PAY]: {variant: 'dark', icon: 'ri-apple-fill'},
  [PaymentMethod.GOOGLE_PAY]: {variant: 'dark', icon: 'ri-google-fill'},
};

type Props = Omit<ComponentProps<typeof ButtonV2>, keyof Look> & {
  /** A `PaymentMethod`. */
  type?: string;
};

/** A pay button that looks like the way of paying. */
export const PaymentButton = ({type = 'default', ...button}: Props) => (
  <ButtonV2 {...button} {...(LOOKS[type] ?? {variant: 'primary'})} />
);
