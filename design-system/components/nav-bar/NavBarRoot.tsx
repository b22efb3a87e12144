import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FadingText} from '../base/FadingText';
import {sidePaddings, textStyle} from '../base/sides';
import {ToolBar, type ToolBarAction} from './ToolBar';

type NavBarRootProps = {
  title: string;
  actions?: readonly ToolBarAction[];
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The header of a top-level screen. */
export function NavBarRoot({title, actions, arabic = false, style}: NavBarRootProps) {
  const colors = useColors();
  const {s, m} = semanticSpacing.layout;
  return (
    <View style={[styles.bar, arabic ? sidePaddings(s, m) : sidePaddings(m, s), style]}>
      <FadingText
        text={title}
        arabic={arabic}
        fadeColor={colors['surface/base']}
        textStyle={[
          typography.title.page[arabic ? 'ar' : 'en'],
          textStyle(arabic),
          {color: colors['text/base']},
        ]}
        style={styles.title}
      />
      {actions?.length ? <ToolBar actions={actions} arabic={arabic} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: semanticSpacing.layout.s,
    paddingVertical: semanticSpacing.layout.s,
  },
  title: {flex: 1},
});
