import {LeaveCircle, type LeaveCircleProps} from '@/components/buttons/LeaveCircle';
import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

/** Points back, whichever way the reader goes. */
export const BACK_ARROW = isRTL() ? 'ri-arrow-right-line' : 'ri-arrow-left-line';

/** The round back arrow. */
export default function BackArrowButton({style, ...props}: LeaveCircleProps) {
  const text = useText();
  return (
    <LeaveCircle
      {...props}
      label={text('go_back')}
      iconName={BACK_ARROW}
      iconSize={wp(20)}
      style={[{backgroundColor: WHITE}, style]}
    />
  );
}
