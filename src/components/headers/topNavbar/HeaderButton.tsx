import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {BTN_SECONDARY} from '@/constants/palette';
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
  const ground = look.isHero ? look.pillColor : BTN_SECONDARY;
  return (
    <CircleButtonV2
      iconName={iconName}
      iconColor={look.iconColor}
      accessibilityLabel={label}
      onPress={() => {
        haptic('impactLight');
        onPress();
      }}
      style={{backgroundColor: isBare ? 'transparent' : ground}}
    />
  );
}
