import {useRef} from 'react';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import type {TextField} from '@/components/CustomTextInput';
import {useFocusWhenShown} from '@/components/form/fieldFocus';
import {FormInputs} from '@/components/form/FormInputs';
import {_styles} from '@/components/theme';
import {useText} from '@/hooks/useText';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  isWaiting?: boolean;
  onSend: () => void;
};

/** Where a message is typed, with the button that sends it. */
export function ChatField({isWaiting = false, onSend, ...field}: Props) {
  const text = useText();
  const input = useRef<TextField>(null);
  useFocusWhenShown(input);
  return (
    <FormInputs.FilledInput
      {...field}
      ref={input}
      multiline
      returnKeyType="next"
      accessibilityLabel={field.placeholder}
      Icon={
        <CircleButtonV2
          iconName="ri-send-plane-line"
          disabled={isWaiting}
          accessibilityLabel={text('send', 'Send')}
          style={_styles.flip}
          onPress={onSend}
        />
      }
    />
  );
}
