import {useText} from '@/hooks/useText';

import {LeaveCircle, type LeaveCircleProps} from './LeaveCircle';

/** The round cross. */
export function CloseButton(props: LeaveCircleProps) {
  const text = useText();
  return (
    <LeaveCircle {...props} label={text('close', 'Close')} iconName="ri-close-line" iconSize={24} />
  );
}
