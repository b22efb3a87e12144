import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PageFooter} from '@/components/PageFooter';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {countOf} from '@/i18n/timeUnits';
import {selectEventBookingState, selectTotalAmount} from '@/store/events/eventBookingDetailsSlice';
import {useAppSelector} from '@/store/hooks';

type Props = {onContinue: () => void; isLoading?: boolean};

/** How many tickets are held, what they cost, and the way on. */
export function CartBottomBar({onContinue, isLoading}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const count = useAppSelector(state => selectEventBookingState(state).ticketsReserved.length);
  const total = useAppSelector(selectTotalAmount);
  return (
    <PageFooter
      total={total === undefined ? undefined : currency(total, {cents: true})}
      note={`${text('total_for_tickets', 'Total for')} ${countOf(count, 'ticket', text)}`}>
      <ButtonV2 size="medium" disabled={count === 0} isLoading={isLoading} onPress={onContinue}>
        {text('continue', 'Continue')}
      </ButtonV2>
    </PageFooter>
  );
}
