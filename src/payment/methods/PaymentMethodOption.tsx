import type {ReactNode} from 'react';

import {ChoiceRow} from '@/components/ChoiceRow';

type Props = {
  mark: ReactNode;
  title: string;
  subtitle?: string;
  isSelected: boolean;
  onPress: () => unknown;
};

export const PaymentMethodOption = ({mark, isSelected, ...row}: Props) => (
  <ChoiceRow {...row} lead={mark} isChosen={isSelected} />
);
