import {useCustomModal} from '@/components/feedback';
import {useText} from '@/hooks/useText';
import {useReadState} from '@/store/hooks';
import {selectTamweenConfig} from '@/store/tamween/tamweenSlice';

import {type CodeSheetProps, TamweenVerification} from './TamweenVerification';

/** Gives the function that asks for the code, in place of what the app's sheet shows now. */
export function useCodeSheet() {
  const text = useText();
  const readState = useReadState();
  const {openModal} = useCustomModal();
  return (props: CodeSheetProps) =>
    openModal({
      title:
        selectTamweenConfig(readState())?.otp_verification_info?.header_title ||
        text('tamween_confirm_card', 'Confirmation Card Number'),
      children: <TamweenVerification {...props} />,
      nonDismissible: true,
      fullFlow: true,
    });
}
