import {ButtonV2} from '@/components/buttons/ButtonV2';
import {BACK_ARROW} from '@/components/headers/BackArrowButton';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';

import {HeaderButton} from './HeaderButton';
import type {LeaveProps} from './props';
import type {HeaderLook} from './useHeaderLook';

/** The way out at the start of the title row: back, or out of a selection. */
export function LeaveButton({
  look,
  isBackEnabled,
  overrideBackPress,
  onBackPressed,
  isNormalBack,
  blockBackAction,
  nationalitySeletion,
  hideModal,
  isCancelEnabled,
  cancelText,
  onCancelPressed,
}: LeaveProps & {look: HeaderLook}) {
  const text = useText();
  const goBack = useGoBack();
  if (isCancelEnabled) {
    return (
      <ButtonV2 variant="secondary" size="xs" onPress={onCancelPressed}>
        {cancelText ?? text('cancel', 'Cancel')}
      </ButtonV2>
    );
  }
  const closeList = nationalitySeletion ? hideModal : undefined;
  const ownStep = blockBackAction ? undefined : (overrideBackPress ?? onBackPressed);
  return isBackEnabled ? (
    <HeaderButton
      look={look}
      iconName={BACK_ARROW}
      label={text('go_back')}
      isBare={isNormalBack}
      onPress={closeList ?? ownStep ?? goBack}
    />
  ) : null;
}
