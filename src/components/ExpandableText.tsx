import {type ComponentProps, useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';

import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {CustomText} from './CustomText';

type Props = Pick<
  ComponentProps<typeof CustomText>,
  'type' | 'color' | 'textAlign' | 'line' | 'del' | 'enableHighlight'
> & {
  children: string;
  style?: StyleProp<TextStyle>;
  enableShowMore?: boolean;
  moreLabel?: string;
  lessLabel?: string;
};

/** A text cut to `line` lines, with a button for the rest when there is more. */
export function ExpandableText({
  type = 'P2',
  line,
  enableShowMore,
  moreLabel,
  lessLabel,
  children,
  ...others
}: Props) {
  const text = useText();
  const [isExpanded, setExpanded] = useState(false);
  // Heights and not lines are compared: a browser does not tell a text's lines.
  const [wholeHeight, setWholeHeight] = useState(0);
  const [cutHeight, setCutHeight] = useState(0);
  const isLong = cutHeight > 0 && wholeHeight > cutHeight + 1;
  const toggle = isLong ? () => setExpanded(!isExpanded) : undefined;
  const look = {type, ...others};

  return (
    <View>
      {line && enableShowMore ? (
        <View aria-hidden style={styles.hidden}>
          <CustomText {...look} onLayout={event => setWholeHeight(event.nativeEvent.layout.height)}>
            {children}
          </CustomText>
        </View>
      ) : null}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={toggle}
        onLayout={event => isExpanded || setCutHeight(event.nativeEvent.layout.height)}>
        <CustomText {...look} line={isExpanded ? undefined : line}>
          {children}
        </CustomText>
      </Pressable>
      {isLong && (
        <Pressable
          accessibilityRole="button"
          aria-expanded={isExpanded}
          hitSlop={wp(12)}
          onPress={toggle}
          style={styles.more}>
          <CustomText type="P3_BOLD" color={colors.primary_light}>
            {isExpanded
              ? lessLabel || text('show_less', 'Show less')
              : moreLabel || text('show_more', 'Show more')}
          </CustomText>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: {position: 'absolute', top: 0, start: 0, end: 0, opacity: 0, pointerEvents: 'none'},
  more: {alignSelf: 'flex-start', marginTop: wp(4)},
});
