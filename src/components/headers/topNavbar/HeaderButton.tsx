import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {haptic} from '@/device/haptics';

import type {HeaderLook} from './useHeaderLook';

type Props = {
  look: HeaderLook;
  iconName: string;
  label: string;
  onPress: () => void;
  isBare?: boolean;
};

/** A round button of the title row. */
export function HeaderButton({look, iconName, label, onPress, isBare = false}: Props) {
  return (
    <CircleButtonV2
      iconName={iconName}
      iconColor={look.iconColor}
      accessibilityLabel={label}
      onPress={() => {
        haptic('impactLight');
        onPress();
      }}
      style={{backgroundColor: isBare ? 'transparent' : look.pillColor}}
    />
  );
}
