/*
 * Draws a list of entries as pressable rows on a blurred panel. It holds no state and decides
 * nothing: labels, order and actions come from the caller, and a press gives a haptic before it
 * runs the entry's action. Closing the menu is left to that action.
 */
import {BlurFill} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {normalize, wp} from '@/utils/sizing';

/**
 * `icon` also serves as the React key, so no two entries of one menu may share it. `leadsOn` adds
 * the arrow at the end of the row.
 */
export type MenuEntry = {icon: string; label: string; leadsOn?: true; onPress: () => void};

/**
 * Read once when the module loads, so a change of direction shows only after a reload.
 */
const FORWARD = isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line';
/**
 * Shared by the glass and the panel around it, so that their corners match.
 */
const RADIUS = normalize(24);

/** The entries of the header's menu, on a panel of glass. */
export const HeaderMenu = ({entries}: {entries: MenuEntry[]}) => (
  <View accessibilityRole="menu" style={[styles.panel, shadows.floating]}>
    <BlurFill
      type="light"
      tint="rgba(255, 255, 255, 0.97)"
      plainColor={colors.white}
      radius={RADIUS}
    />
    {entries.map(({icon, label, leadsOn, onPress}) => (
      <Pressable
        key={icon}
        accessibilityRole="menuitem"
        accessibilityLabel={label}
        onPress={() => {
          haptic('impactLight');
          onPress();
        }}
        style={({pressed}) => [styles.entry, pressed && styles.pressed]}>
        <Icon name={icon} size={wp(20)} color={colors.TextSelected} />
        <CustomText type="P2_MEDIUM" color={colors.TextSelected} line={1} style={styles.label}>
          {label}
        </CustomText>
        {leadsOn && <Icon name={FORWARD} size={wp(18)} color={colors.graphic} />}
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: {minWidth: wp(220), paddingVertical: wp(8), borderRadius: RADIUS},
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: wp(46),
    paddingHorizontal: wp(16),
  },
  pressed: {opacity: 0.5},
  label: {flex: 1},
});
