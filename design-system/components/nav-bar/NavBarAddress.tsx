import {Pressable, StyleSheet, View} from 'react-native';

import {ChevronDown} from '../../icons/ChevronDown';
import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FadingText} from '../base/FadingText';
import {SlottedBar, type SlottedBarProps} from './SlottedBar';

type NavBarAddressProps = SlottedBarProps & {
  title: string;
  onTitlePress?: () => void;
  chevron?: boolean;
};

/** A header whose title opens a choice, such as the address to deliver to. */
export function NavBarAddress({title, onTitlePress, chevron = true, ...bar}: NavBarAddressProps) {
  const colors = useColors();
  const {arabic = false} = bar;
  const content = (
    <>
      <FadingText
        text={title}
        arabic={arabic}
        fadeColor={colors['surface/base']}
        textStyle={[typography.bodyM.bold[arabic ? 'ar' : 'en'], {color: colors['text/base']}]}
        style={styles.title}
      />
      {chevron && <ChevronDown size={semanticSize.icon.xs} color={colors['icon/base']} />}
    </>
  );
  return (
    <SlottedBar {...bar}>
      {onTitlePress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={title}
          onPress={onTitlePress}
          style={styles.content}>
          {content}
        </Pressable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
    </SlottedBar>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    gap: semanticSpacing.component['2xs'],
  },
  title: {flexShrink: 1},
});
