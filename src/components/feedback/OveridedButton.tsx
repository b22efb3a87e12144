import {type ComponentProps, useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';

export type ActionButtonProps = Omit<ComponentProps<typeof ButtonV2>, 'onPress'> & {
  onPress?: () => unknown;
};

/** Shows a spinner and takes no press until its action has finished or failed. */
export function OveridedButton({onPress, ...props}: ActionButtonProps) {
  const [isBusy, setBusy] = useState(false);

  const press = async () => {
    if (onPress) {
      setBusy(true);
      try {
        await onPress();
      } finally {
        setBusy(false);
      }
    }
  };

  return <ButtonV2 {...props} isLoading={isBusy || props.isLoading} onPress={press} />;
}
