import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {semanticSpacing} from '../../tokens/spacing';
import {SearchField} from '../input/SearchField';
import {BarBack, type BarBackProps} from './BarBack';

type NavBarSearchProps = BarBackProps & {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  onClear?: () => void;
  onSubmitEditing?: () => void;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function NavBarSearch({
  onBack,
  backAccessibilityLabel,
  arabic,
  style,
  ...search
}: NavBarSearchProps) {
  return (
    <View style={[styles.bar, style]}>
      <BarBack onBack={onBack} backAccessibilityLabel={backAccessibilityLabel} arabic={arabic} />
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
