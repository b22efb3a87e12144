import {semanticSpacing, semanticStroke, typography} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {TRACK} from '@/components/form/Toggle';
import {useDesignSystem} from '@/components/theme';
import {isolateBidi} from '@/i18n/bidi';

type PreferenceRowProps = {
  label: string;
  caption?: string;
  /** What a press on the row does; follows the caption. */
  actionLabel?: string;
  leadIcon: ReactNode;
  trail: ReactNode;
  separator: boolean;
  arabic: boolean;
  onPress?: () => void;
};

export function PreferenceRow({
  label,
  caption,
  actionLabel,
  leadIcon,
  trail,
  separator,
  arabic,
  onPress,
}: PreferenceRowProps) {
  const {colors} = useDesignSystem();
  const locale = arabic ? 'ar' : 'en';
  const {bodyM, bodyS} = typography;
  const content = (
    <>
      {leadIcon}
      <View style={styles.content}>
        <View style={styles.texts}>
          <CustomText
            allowFontScaling={false}
            line={1}
            color={colors['text/base']}
            style={bodyM.medium[locale]}>
            {label}
          </CustomText>
          {caption ? (
            <CustomText
              allowFontScaling={false}
              color={colors['text/secondary']}
              style={bodyS.regular[locale]}>
              {isolateBidi(caption)}
              {actionLabel ? (
                <CustomText
                  allowFontScaling={false}
                  color={colors['text/brand']}
                  style={bodyS.bold[locale]}>
                  {` ${actionLabel}`}
                </CustomText>
              ) : null}
            </CustomText>
          ) : null}
        </View>
        {/* Room for the switch, which lies over the row. */}
        <View style={TRACK} />
        {separator && (
          <View aria-hidden style={[styles.line, {backgroundColor: colors['border/subtle']}]} />
        )}
      </View>
    </>
  );
  return (
    <View>
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[`${label}.`, caption, actionLabel].filter(Boolean).join(' ').trim()}
          onPress={onPress}
          style={({pressed}) => [
            styles.row,
            pressed && {backgroundColor: colors['surface/secondary']},
          ]}>
          {content}
        </Pressable>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
      {/* VoiceOver reaches nothing inside a button. */}
      <View style={styles.trail}>{trail}</View>
    </View>
  );
}

const {component, layout} = semanticSpacing;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: component.m, paddingHorizontal: layout.m},
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: component.m,
    paddingVertical: component.m,
  },
  texts: {flex: 1, gap: component['2xs']},
  trail: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: layout.m,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  line: {position: 'absolute', start: 0, end: 0, bottom: 0, height: semanticStroke.m},
});
