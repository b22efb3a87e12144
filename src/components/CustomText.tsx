import {Children, type ComponentProps, createElement, type ReactNode} from 'react';
import {Platform, type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import Animated from 'react-native-reanimated';

import {useReadOut} from '@/hooks/useReadOut';
import i18n from '@/i18n';
import {markedRuns} from '@/i18n/markedText';

import {type TextLook, textStyle, withFace} from './theme/textStyle';

type Props = Omit<ComponentProps<typeof Text>, 'style'> &
  TextLook & {
    /** Most lines shown; longer texts end in "…". */
    line?: number;
    /** Emphasises what stands between two "#" of a plain text. */
    enableHighlight?: boolean;
    highlightStyle?: StyleProp<TextStyle>;
    /** Of a heading: 1 is the page's own, 2 any below it. */
    'aria-level'?: 1 | 2;
    children?: ReactNode;
  } & (
    | {animated?: false; style?: StyleProp<TextStyle>}
    /** The style comes from `useAnimatedStyle`. */
    | {animated: true; style?: ComponentProps<typeof Animated.Text>['style']}
  );

const BOLD: TextStyle = {fontWeight: 'bold'};

const isText = (child: ReactNode) => typeof child === 'string' || typeof child === 'number';

/**
 * A browser's translator puts elements of its own in the place of texts. React still finds a text that is
 * alone in its element, but loses one that stands beside others: an old price would stay, or the page break.
 */
function apart(children: ReactNode) {
  if (Platform.OS !== 'web' || !Array.isArray(children)) {
    return children;
  }
  const parts = Children.toArray(children);
  return parts.every(isText)
    ? parts.join('')
    : Children.map(children, (child: ReactNode) =>
        isText(child) ? createElement('span', null, child) : child,
      );
}

/** A component, because few texts are alerts. */
function Spoken({words}: {words: string}) {
  useReadOut(words);
  return null;
}

/** Every text of the app. */
export function CustomText({
  type,
  color,
  textAlign,
  del,
  fontSize,
  lineHeight,
  fontWeight,
  letterSpacing,
  line,
  enableHighlight = false,
  highlightStyle = BOLD,
  animated,
  style,
  children = '',
  ...others
}: Props) {
  const look = {type, color, textAlign, del, fontSize, lineHeight, fontWeight, letterSpacing};
  const content =
    enableHighlight && typeof children === 'string'
      ? markedRuns(children, '#').map((run, index) =>
          run.isMarked ? (
            <Text key={index} style={withFace(StyleSheet.flatten(highlightStyle))}>
              {run.text}
            </Text>
          ) : (
            run.text
          ),
        )
      : children;
  const shared = {
    // Screens are laid out for one size of type, whatever the phone is set to. `maxFontSizeMultiplier`
    // would not do: Android heeds it for the letters, but not for the height of their lines.
    allowFontScaling: false,
    ellipsizeMode: 'tail',
    numberOfLines: line,
    ...(others.accessibilityRole === 'header' && {'aria-level': 2}),
    // Read out, the price before a discount would be a second price.
    ...(del &&
      typeof children === 'string' && {
        accessibilityLabel: `${i18n.t('instead_of')} ${children}`,
      }),
    ...others,
  } as const;

  // An animated style is not a plain record: it has to reach the view as it is.
  const drawn = animated ? (
    <Animated.Text {...shared} style={[textStyle(look), style]}>
      {apart(content)}
    </Animated.Text>
  ) : (
    <Text {...shared} style={textStyle(look, style)}>
      {apart(content)}
    </Text>
  );
  return others.accessibilityRole === 'alert' && typeof children === 'string' ? (
    <>
      <Spoken words={children} />
      {drawn}
    </>
  ) : (
    drawn
  );
}
