import {typography} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {BG_DEFAULT_V2} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import {Picture} from './Picture';
import {useDesignSystem} from './theme/useDesignSystem';
import {TokenText} from './TokenText';

type Props = {
  icons: string[];
  titleText: string;
  subtitle?: string;
  endText?: string;
  onPress: () => void;
  /** Stands at the end of the card. */
  children?: ReactNode;
};

const SHRINKING = {numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.75};

/** A page of home's reward pager: round pictures, a title and a small line. */
export function WidgetCard({icons, titleText, subtitle, endText, onPress, children}: Props) {
  const {colors} = useDesignSystem();
  const caption = {type: typography.caption.regular, color: 'text/secondary'} as const;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.85}
      onPress={onPress}
      style={styles.card}>
      {icons.length > 0 && (
        <View style={styles.icons}>
          {icons.map((icon, index) => (
            <Picture
              key={index}
              source={icon}
              style={[styles.icon, index > 0 && styles.behind, {zIndex: icons.length - index}]}
            />
          ))}
        </View>
      )}
      <View style={styles.texts}>
        <TokenText {...SHRINKING} type={typography.bodyM.bold}>
          {titleText}
        </TokenText>
        <View style={styles.line}>
          {subtitle ? (
            <TokenText {...SHRINKING} {...caption} style={styles.shrinks}>
              {subtitle}
            </TokenText>
          ) : null}
          {subtitle && endText ? (
            <View style={[styles.dot, {backgroundColor: colors['icon/tertiary']}]} />
          ) : null}
          {endText ? (
            <TokenText
              {...SHRINKING}
              {...caption}
              adjustsFontSizeToFit={!subtitle}
              style={!subtitle && styles.shrinks}>
              {endText}
            </TokenText>
          ) : null}
        </View>
      </View>
      {children}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: wp(54),
    paddingStart: wp(8),
    paddingEnd: wp(16),
    borderRadius: wp(27),
    backgroundColor: BG_DEFAULT_V2,
  },
  icons: {flexDirection: 'row'},
  icon: {width: wp(38), height: wp(38), borderRadius: wp(19)},
  behind: {marginStart: -wp(16)},
  texts: {flex: 1},
  line: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
  shrinks: {flexShrink: 1},
  dot: {width: wp(4), height: wp(4), borderRadius: wp(2)},
});
