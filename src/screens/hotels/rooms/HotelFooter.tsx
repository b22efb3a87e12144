import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PageFooter} from '@/components/PageFooter';
import {formatCurrency} from '@/i18n/money';

import {type Stay, useStayWords} from './useStayWords';

type Props = {
  stay: Stay;
  /** For the whole stay; without it the button stands alone. */
  price?: number | null;
  retailPrice?: number | null;
  currency?: string | null;
  buttonText: string;
  onButtonPress: () => void;
  isBusy?: boolean;
};

/** The price of the stay, and the next step to it. */
export function HotelFooter(props: Props) {
  const {stay, price, retailPrice, currency, buttonText, onButtonPress, isBusy} = props;
  const {noteOf} = useStayWords();
  const isReduced = price != null && retailPrice != null && retailPrice > price;
  return (
    <PageFooter
      total={price == null ? undefined : formatCurrency(price, currency)}
      was={isReduced ? formatCurrency(retailPrice, currency) : undefined}
      note={noteOf(stay)}>
      <ButtonV2 size="medium" isLoading={isBusy} onPress={onButtonPress}>
        {buttonText}
      </ButtonV2>
    </PageFooter>
  );
}
