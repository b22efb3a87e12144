import {createContext, type ReactNode, useContext} from 'react';
import {Pressable, type PressableProps, StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {wp} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {type Drawing, IconOrDrawing} from './Icon';
import {shadows} from './theme/shadows';
import {useVerticalTheme} from './theme/useVerticalTheme';

/** "tablist" where each segment shows another page or list. */
type Role = 'radiogroup' | 'tablist';

const RoleContext = createContext<Role>('radiogroup');

type TrackProps = {
  accessibilityRole?: Role;
  /** It lies on the page's grey ground, not on a white card. */
  isOnGround?: boolean;
  children: ReactNode;
};

/** Two to four choices of equal width in one pill, each a `Segment`. */
export function Segments({
  accessibilityRole = 'radiogroup',
  isOnGround = false,
  children,
}: TrackProps) {
  const {theme} = useVerticalTheme();
  return (
    <View
      accessibilityRole={accessibilityRole}
      style={[styles.track, {backgroundColor: isOnGround ? colors.border : theme.background}]}>
      <RoleContext value={accessibilityRole}>{children}</RoleContext>
    </View>
  );
}

type Props = Pick<PressableProps, 'accessibilityLabel' | 'testID'> & {
  label: string;
  subtitle?: string;
  icon?: string | Drawing;
  isSelected: boolean;
  onPress: () => void;
};

export function Segment({label, subtitle, icon, isSelected, onPress, ...spoken}: Props) {
  const {theme} = useVerticalTheme();
  const isTab = useContext(RoleContext) === 'tablist';
  const color = isSelected ? theme.text.primary : theme.text.secondary;
  return (
    <Pressable
      accessibilityRole={isTab ? 'tab' : 'radio'}
      accessibilityLabel={subtitle ? `${label}, ${subtitle}` : label}
      {...(isTab ? {'aria-selected': isSelected} : {'aria-checked': isSelected})}
      {...spoken}
      onPress={() => {
        haptic('impactLight');
        onPress();
      }}
      style={[styles.segment, isSelected && [shadows.card, {backgroundColor: theme.container}]]}>
      <View style={styles.label}>
        {icon ? <IconOrDrawing icon={icon} size={18} color={color} /> : null}
        <CustomText
          type={isSelected ? 'P2_BOLD' : 'P2_MEDIUM'}
          line={1}
          textAlign="center"
          color={color}
          style={styles.words}>
          {label}
        </CustomText>
      </View>
      {subtitle ? (
        <CustomText type="P3" line={2} textAlign="center" color={theme.text.secondary}>
          {subtitle}
        </CustomText>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: {flexDirection: 'row', padding: wp(4), borderRadius: 100},
  segment: {
    flex: 1,
    justifyContent: 'center',
    minHeight: wp(40),
    paddingVertical: wp(4),
    paddingHorizontal: wp(8),
    borderRadius: 100,
  },
  label: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: wp(6)},
  words: {flexShrink: 1},
});
