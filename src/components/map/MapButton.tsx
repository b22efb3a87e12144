import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';

type Props = {
  iconName: string;
  label: string;
  /** Purple: for where the customer is, and for a look that is switched on. */
  isOn?: boolean;
  onPress: () => void;
};

/** The white round button over a map. */
export const MapButton = ({iconName, label, isOn = false, onPress}: Props) => (
  <CircleButtonV2
    shadow
    size="large"
    variant="default"
    iconName={iconName}
    iconSize={20}
    iconColor={isOn ? colors.primary : colors.TextSelected}
    accessibilityLabel={label}
    onPress={() => {
      haptic('impactLight');
      onPress();
    }}
  />
);
