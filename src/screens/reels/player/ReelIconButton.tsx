import {ButtonIconSecondary, semanticSize} from '@brevant/design-system';
import type {ComponentType} from 'react';
import {Pressable, StyleSheet} from 'react-native';

import {CircleButton} from '@/components/buttons/CircleButton';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {chosen} from '@/device/chosen';
import {deviceInfo} from '@/device/deviceInfo';
import {REEL_ICON_BUTTON_SIZE} from '@/screens/reels/constants';

import {INK, LIGHT} from './overVideo';
import type {ReelIconProps} from './reelIcons';

const OVERLAY_FILL = 'rgba(0, 0, 0, 0.27)';

type Props = {
  accessibilityLabel: string;
  testID: string;
  onPress: () => void;
  icon: ComponentType<ReelIconProps>;
  active?: boolean;
};

export function ReelIconButton({icon: Drawing, active = false, ...button}: Props) {
  const {colors} = useDesignSystem();
  const icon = (
    <Drawing size={semanticSize.icon.m} color={active ? colors['icon/on-brand'] : INK} />
  );
  if (active) {
    return (
      <Pressable {...button} accessibilityRole="button" {...chosen(true)} style={styles.active}>
        {icon}
      </Pressable>
    );
  }
  // Android cannot blur a video behind the button.
  return deviceInfo.systemName === 'android' ? (
    <CircleButton {...button} styles={styles.shaded}>
      {icon}
    </CircleButton>
  ) : (
    <ButtonIconSecondary {...button} type="overlay" size="md" icon={icon} />
  );
}

const styles = StyleSheet.create({
  active: {
    alignItems: 'center',
    justifyContent: 'center',
    width: REEL_ICON_BUTTON_SIZE,
    height: REEL_ICON_BUTTON_SIZE,
    borderRadius: REEL_ICON_BUTTON_SIZE / 2,
    backgroundColor: LIGHT['icon/error'],
  },
  shaded: {height: REEL_ICON_BUTTON_SIZE, borderWidth: 0, backgroundColor: OVERLAY_FILL},
});
