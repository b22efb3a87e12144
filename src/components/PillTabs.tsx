import {Pressable, StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {hp, wp} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {BAR_END, BAR_SIDE} from './headers/barPlace';
import {_styles} from './theme';

type Tab<Key> = {key: Key; label: string; accessibilityLabel?: string; accessibilityHint?: string};

type Props<Key> = {tabs: Tab<Key>[]; chosen: Key; onChoose: (key: Key) => void};

/** The views of one page, below its title: a few tabs of equal width, the chosen one a white pill. */
export function PillTabs<Key extends string | number>({tabs, chosen, onChoose}: Props<Key>) {
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {tabs.map(({key, label, ...spoken}) => (
        <Pressable
          key={key}
          {...spoken}
          accessibilityRole="tab"
          aria-selected={key === chosen}
          onPress={() => {
            haptic('impactLight');
            onChoose(key);
          }}
          style={[styles.tab, key === chosen && styles.chosenTab]}>
          <CustomText
            type={key === chosen ? 'P2_BOLD' : 'P2_MEDIUM'}
            color={key === chosen ? colors.TextSelected : colors.TextUnselected}>
            {label}
          </CustomText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    marginHorizontal: BAR_SIDE,
    marginBottom: BAR_END,
    padding: wp(4),
    borderRadius: 100,
    backgroundColor: colors.background,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: hp(40),
    borderRadius: 100,
  },
  chosenTab: {backgroundColor: colors.white, ..._styles.shadow_bottom},
});
