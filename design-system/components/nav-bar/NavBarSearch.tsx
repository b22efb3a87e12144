import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {semanticSpacing} from '../../tokens/spacing';
import {SearchField} from '../input/SearchField';
import {NavBarBackButton} from './NavBarBackButton';

export type NavBarSearchProps = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  onClear?: () => void;
  onSubmitEditing?: () => void;
  autoFocus?: boolean;
  onBack?: () => void;
  backAccessibilityLabel?: string;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function NavBarSearch({
  onBack,
  backAccessibilityLabel,
  arabic = false,
  style,
  ...search
}: NavBarSearchProps) {
  return (
    <View style={[styles.bar, style]}>
      {onBack && (
        <NavBarBackButton
          onBack={onBack}
          accessibilityLabel={backAccessibilityLabel}
          arabic={arabic}
        />
      )}
      <SearchField {...search} arabic={arabic} style={styles.field} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: semanticSpacing.component.xs,
    padding: semanticSpacing.layout.s,
  },
  field: {flex: 1},
});
