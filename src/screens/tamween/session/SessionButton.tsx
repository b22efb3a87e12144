import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useCustomModal} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {clockText} from '@/hooks/useCountdown';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectTamweenRemaining} from '@/store/tamween/tamweenSlice';

import {SessionExpire} from './SessionExpire';

/** "1:15", as long as the card's login lasts. */
export const useTimeLeft = () =>
  clockText(Math.max(useAppSelector(selectTamweenRemaining), 0)).replace(/^0/, '');

/** The time left, in the bar. It leads to the way out. */
export function SessionButton() {
  const text = useText();
  const timeLeft = useTimeLeft();
  const {openModal} = useCustomModal();
  return (
    <ButtonV2
      variant="error"
      size="xs"
      icon="ri-information-line"
      accessibilityLabel={`${text('tamween_time_left', 'Time left')} ${timeLeft}`}
      onPress={() => {
        haptic();
        openModal({children: <SessionExpire />, fullFlow: true});
      }}>
      {timeLeft}
    </ButtonV2>
  );
}
