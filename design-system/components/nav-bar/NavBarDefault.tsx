import {StyleSheet, View} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FadingText} from '../base/FadingText';
import {SlottedBar, type SlottedBarProps} from './SlottedBar';

type NavBarDefaultProps = SlottedBarProps & {title: string; caption?: string};

/** The header of most screens. */
export function NavBarDefault({title, caption, ...bar}: NavBarDefaultProps) {
  const colors = useColors();
  const {arabic = false} = bar;
  const locale = arabic ? 'ar' : 'en';
  const line = {arabic, fadeColor: colors['surface/base']};
  return (
    <SlottedBar {...bar}>
      <View style={styles.content}>
        <FadingText
          {...line}
          text={title}
          textStyle={[typography.bodyM.bold[locale], styles.text, {color: colors['text/base']}]}
        />
        {caption ? (
          <FadingText
            {...line}
            text={caption}
            textStyle={[
              typography.caption.regular[locale],
              styles.text,
              {color: colors['text/secondary']},
            ]}
          />
        ) : null}
      </View>
    </SlottedBar>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, gap: semanticSpacing.component['3xs']},
  text: {textAlign: 'center'},
});
