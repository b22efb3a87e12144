import {cloneElement, type ReactElement, useContext} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';

type TopNavigationProps = {
  context?: 'page' | 'sheet';
  arabic?: boolean;
  /** The one bar to show; it takes on the language given here. */
  children: ReactElement<{arabic?: boolean}>;
  style?: StyleProp<ViewStyle>;
};

/** The top of a page or of a sheet, with its bar. */
export function TopNavigation({
  context = 'page',
  arabic = false,
  children,
  style,
}: TopNavigationProps) {
  const colors = useColors();
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <View
      style={[
        styles.container,
        {backgroundColor: colors['surface/base']},
        context === 'sheet' ? styles.sheet : {paddingTop: insets?.top},
        style,
      ]}>
      {cloneElement(children, {arabic})}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {alignSelf: 'stretch'},
  sheet: {
    borderTopStartRadius: semanticCornerRadius.container.xl,
    borderTopEndRadius: semanticCornerRadius.container.xl,
    overflow: 'hidden',
  },
});
