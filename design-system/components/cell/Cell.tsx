import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {ChevronForward} from '../../icons/ChevronForward';
import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {semanticStroke} from '../../tokens/stroke';
import {chosen} from '../base/chosen';
import {slotIcon} from '../base/slotIcon';
import {CellText} from './CellText';

type CellProps = {
  label: string;
  caption?: string;
  value?: string;
  lead?: boolean;
  showCaption?: boolean;
  showValue?: boolean;
  showTrailIcon?: boolean;
  separator?: boolean;
  leadIcon?: ReactNode;
  /** Draws the lead element as an icon; off for flags, avatars and pictures. */
  leadTint?: boolean;
  /** A chevron when absent. */
  trailIcon?: ReactNode;
  arabic?: boolean;
  /** For screen readers, where the trailing element shows a choice. A row that leads on goes without. */
  selected?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A row of a list. */
export function Cell({
  label,
  caption,
  value,
  lead = true,
  showCaption = true,
  showValue = true,
  showTrailIcon = true,
  separator = true,
  leadIcon,
  leadTint = true,
  trailIcon,
  arabic = false,
  selected,
  onPress,
  style,
}: CellProps) {
  const colors = useColors();

  const leadGlyph = {size: semanticSize.icon.xl, color: colors['text/base']};
  const trailGlyph = {size: semanticSize.icon.s, color: colors['icon/tertiary'], arabic};
  const trail = showTrailIcon && (
    <View style={styles.slot}>{slotIcon(trailIcon ?? <ChevronForward />, trailGlyph)}</View>
  );

  const content = (
    <>
      {lead && leadIcon ? (
        <View style={styles.slot}>{leadTint ? slotIcon(leadIcon, leadGlyph) : leadIcon}</View>
      ) : null}
      <View style={styles.content}>
        {separator && (
          <View
            aria-hidden
            style={[styles.separator, {backgroundColor: colors['border/subtle']}]}
          />
        )}
        <View style={styles.texts}>
          <CellText kind="label" text={label} arabic={arabic} />
          {showCaption && caption ? (
            <CellText kind="caption" text={caption} arabic={arabic} />
          ) : null}
        </View>
        {showValue && value ? (
          <View style={styles.trail}>
            <CellText kind="value" text={value} arabic={arabic} />
            {trail}
          </View>
        ) : (
          trail
        )}
      </View>
    </>
  );

  return onPress ? (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...(selected !== undefined && chosen(selected))}
      onPress={onPress}
      style={({pressed}) => [
        styles.row,
        style,
        pressed && {backgroundColor: colors['surface/secondary']},
      ]}>
      {content}
    </Pressable>
  ) : (
    <View style={[styles.row, style]}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: semanticSpacing.component.m,
    paddingStart: semanticSpacing.component.m,
  },
  slot: {alignItems: 'center', justifyContent: 'center'},
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: semanticSpacing.component.m,
    paddingVertical: semanticSpacing.component.l,
    paddingEnd: semanticSpacing.component.m,
  },
  separator: {position: 'absolute', start: 0, end: 0, bottom: 0, height: semanticStroke.m},
  texts: {flex: 1, justifyContent: 'center', gap: semanticSpacing.component['2xs']},
  // Leaves room for the label next to a long value.
  trail: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '60%',
    gap: semanticSpacing.component.xs,
  },
});
