import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';

type Props = {
  selected: number | null;
  routes: {key: number; title: string}[];
  onChange: (key: number) => void;
};

export function ToggleButton({selected, routes, onChange}: Props) {
  if (routes.length === 0) {
    return null;
  }
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {routes.map(({key, title}) => (
        <Pressable
          key={key}
          accessibilityRole="tab"
          aria-selected={key === selected}
          onPress={() => onChange(key)}
          style={[styles.tab, key === selected && styles.selected]}>
          <CustomText
            type="P2_BOLD"
            line={1}
            color={key === selected ? colors.TextSelected : colors.TextUnselected}>
            {title}
          </CustomText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', padding: 4, borderRadius: 100, backgroundColor: colors.background},
  tab: {
    flex: 1,
    alignItems: 'center',
    padding: 10,
    borderRadius: 100,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'transparent',
  },
  selected: {backgroundColor: colors.white, borderColor: 'rgba(28, 28, 28, 0.08)'},
});
