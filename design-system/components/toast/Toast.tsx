import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Error} from '../../icons/Error';
import {Stub} from '../../icons/Stub';
import {Success} from '../../icons/Success';
import {useDeviceScheme} from '../../theme/deviceScheme';
import {semanticColors} from '../../tokens/colors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {BlurFill} from '../base/BlurFill';
import {FixedText} from '../base/FixedText';
import {rowFrom, startSide, textStyle} from '../base/sides';
import {ToastButton} from './ToastButton';

const ICONS = {neutral: Stub, positive: Success, negative: Error};

type ToastProps = {
  title: string;
  caption?: string;
  type?: keyof typeof ICONS;
  showCaption?: boolean;
  showIcon?: boolean;
  showButton?: boolean;
  buttonLabel?: string;
  onButtonPress?: () => void;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A notice. Who shows it places it, times it and takes it away. */
export function Toast({
  title,
  caption,
  type = 'neutral',
  showCaption = true,
  showIcon = true,
  showButton = false,
  buttonLabel,
  onButtonPress,
  arabic = false,
  style,
}: ToastProps) {
  // It lies over whole screens, whatever theme one of them has chosen for itself.
  const scheme = useDeviceScheme();
  const colors = semanticColors[scheme];
  const color = colors['text/base-inverse'];
  const locale = arabic ? 'ar' : 'en';

  const lines = [title, showCaption ? caption : undefined].filter(Boolean);
  const hasButton = showButton && onButtonPress !== undefined;
  const alert = {
    accessible: true,
    accessibilityRole: 'alert',
    accessibilityLabel: lines.join('. '),
  } as const;

  const Icon = ICONS[type] ?? Stub;
  const row = rowFrom(startSide(arabic));
  const line = [textStyle(arabic), {color}];
  return (
    // A screen reader cannot reach a button inside an element that it reads as one.
    <View {...(hasButton ? undefined : alert)} style={[styles.card, row, style]}>
      <BlurFill
        type={scheme === 'dark' ? 'light' : 'dark'}
        tint={colors['overlay/l-inverse']}
        radius={semanticCornerRadius.container.l}
      />
      <View {...(hasButton ? alert : undefined)} style={[styles.notice, row]}>
        {showIcon && <Icon size={semanticSize.icon.l} color={color} />}
        <View style={styles.texts}>
          <FixedText numberOfLines={1} style={[typography.bodyM.bold[locale], line]}>
            {title}
          </FixedText>
          {showCaption && caption ? (
            <FixedText numberOfLines={1} style={[typography.bodyS.regular[locale], line]}>
              {caption}
            </FixedText>
          ) : null}
        </View>
      </View>
      {hasButton && (
        <ToastButton
          label={buttonLabel ?? (arabic ? 'زر' : 'Button')}
          colors={colors}
          arabic={arabic}
          onPress={onButtonPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: semanticSpacing.component.s,
    paddingHorizontal: semanticSpacing.component.m,
    paddingVertical: semanticSpacing.component.s,
    borderRadius: semanticCornerRadius.container.l,
    overflow: 'hidden',
  },
  notice: {flex: 1, alignItems: 'center', gap: semanticSpacing.component.s},
  texts: {flex: 1, justifyContent: 'center', gap: semanticSpacing.component['3xs']},
});
