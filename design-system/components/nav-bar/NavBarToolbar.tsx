import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {semanticSpacing} from '../../tokens/spacing';
import {BarBack, type BarBackProps} from './BarBack';
import {ToolBar, type ToolBarAction} from './ToolBar';

type NavBarToolbarProps = BarBackProps & {
  actions?: readonly ToolBarAction[];
  style?: StyleProp<ViewStyle>;
};

export function NavBarToolbar({actions, style, ...back}: NavBarToolbarProps) {
  return (
    <View style={[styles.bar, style]}>
      {/* Also without a button it keeps the toolbar at the end. */}
      <View>
        <BarBack {...back} />
      </View>
      {actions?.length ? <ToolBar actions={actions} arabic={back.arabic} /> : null}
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
