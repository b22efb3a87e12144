import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';

/** "1 event", "12 events". */
export function useCountWords() {
  const text = useText();
  return (count: number) =>
    `${formatNumber(count)} ${count === 1 ? text('event', 'event') : text('events', 'events')}`;
}
