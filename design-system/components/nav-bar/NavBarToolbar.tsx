import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {semanticSpacing} from '../../tokens/spacing';
import {NavBarBackButton} from './NavBarBackButton';
import {ToolBar, type ToolBarAction} from './ToolBar';

export type NavBarToolbarProps = {
  onBack?: () => void;
  backAccessibilityLabel?: string;
  actions?: readonly ToolBarAction[];
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function NavBarToolbar({
  onBack,
  backAccessibilityLabel,
  actions,
  arabic = false,
  style,
}: NavBarToolbarProps) {
  return (
    <View style={[styles.bar, style]}>
      {onBack ? (
        <NavBarBackButton
          onBack={onBack}
          accessibilityLabel={backAccessibilityLabel}
          arabic={arabic}
        />
      ) : (
        // Keeps the toolbar at the end.
        <View />
      )}
      {actions?.length ? <ToolBar actions={actions} arabic={arabic} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: semanticSpacing.layout.s,
  },
});
