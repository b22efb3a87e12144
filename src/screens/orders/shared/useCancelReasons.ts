import {useText} from '@/hooks/useText';

/** The texts of the back end's reasons; our own where it names none, so that cancelling stays possible. */
export function useCancelReasons(reasons: {reason: string}[]): string[] {
  const text = useText();
  return reasons.some(({reason}) => reason)
    ? reasons.map(({reason}) => reason)
    : [
        text('track_reason_mistake', 'I ordered by mistake'),
        text('track_reason_slow', 'It takes too long'),
        text('track_reason_other', 'Another reason'),
      ];
}
