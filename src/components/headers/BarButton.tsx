import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {haptic} from '@/device/haptics';

type Props = {iconName: string; label: string; onPress: () => void};

/** What a page offers at the end of its bar. */
export const BarButton = ({iconName, label, onPress}: Props) => (
  <CircleButtonV2
    iconName={iconName}
    accessibilityLabel={label}
    onPress={() => {
      haptic('impactLight');
      onPress();
    }}
  />
);
