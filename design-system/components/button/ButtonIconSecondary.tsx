import {Pressable, StyleSheet, View} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {overlayConstant} from '../base/OverlayBlurFill';
import {slotIcon} from '../base/slotIcon';
import {Spinner} from '../spinner/Spinner';
import {buttonRole, frame, type IconButtonProps} from './buttonFrame';
import {
  OverlayGround,
  type SecondarySize,
  secondaryStyle,
  type SecondaryType,
  sizeStep,
} from './secondaryLook';

type ButtonIconSecondaryProps = IconButtonProps & {
  /** "overlay" is for photographs. */
  type?: Exclude<SecondaryType, 'outline'>;
  size?: SecondarySize;
  testID?: string;
};

/** A quiet round button that holds one icon. */
export function ButtonIconSecondary({
  icon,
  accessibilityLabel,
  type = 'default',
  size = 'lg',
  disabled = false,
  loading = false,
  onPress,
  style,
  testID,
}: ButtonIconSecondaryProps) {
  const colors = useColors();
  const step = sizeStep(size);
  const side = semanticSize.component[step];
  const isOverlay = type === 'overlay';
  const glyph = {
    size: semanticSize.icon[step],
    color: isOverlay
      ? overlayConstant['icon/base-inverse-constant']
      : colors[disabled ? 'icon/tertiary' : 'icon/base'],
  };

  return (
    <Pressable
      {...buttonRole(accessibilityLabel, disabled, loading)}
      testID={testID}
      onPress={onPress}
      style={({pressed}) => [
        frame.button,
        {width: side, height: side},
        secondaryStyle(type, pressed, colors),
        style,
      ]}>
      {({pressed}) => (
        <>
          {isOverlay && <OverlayGround isPressed={pressed} />}
          {loading ? (
            <Spinner {...glyph} />
          ) : (
            <View style={isOverlay && disabled && styles.dimmed}>{slotIcon(icon, glyph)}</View>
          )}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({dimmed: {opacity: 0.6}});
