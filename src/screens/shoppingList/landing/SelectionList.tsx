import {semanticCornerRadius, semanticSpacing, typography} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import {useShoppingListContext} from '@/screens/shoppingList/ShoppingListContext';

const {component, layout} = semanticSpacing;

function Tab({label, selected, onPress}: {label: string; selected: boolean; onPress: () => void}) {
  const {colors} = useDesignSystem();
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={selected}
      onPress={onPress}
      style={({pressed}) => [
        styles.tab,
        selected && {backgroundColor: colors['surface/elevated-m']},
        pressed && styles.pressed,
      ]}>
      <TokenText type={typography.bodyM.medium} isCentred numberOfLines={1}>
        {label}
      </TokenText>
    </Pressable>
  );
}

/** The switch between a new list and the saved ones. */
export function SelectionList() {
  const text = useText();
  const {colors} = useDesignSystem();
  const {tab, setTab} = useShoppingListContext();
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.track, {backgroundColor: colors['surface/sunken']}]}>
      <Tab
        label={text('create_list', 'Create List')}
        selected={tab === 'add'}
        onPress={() => setTab('add')}
      />
      <Tab
        label={text('my_lists', 'My lists')}
        selected={tab === 'lists'}
        onPress={() => setTab('lists')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    marginHorizontal: layout.s,
    marginVertical: layout.xs,
    padding: component['2xs'],
    borderRadius: semanticCornerRadius.full,
  },
  tab: {flex: 1, paddingVertical: component.s, borderRadius: semanticCornerRadius.full},
  pressed: {opacity: 0.75, transform: [{scale: 0.98}]},
});
