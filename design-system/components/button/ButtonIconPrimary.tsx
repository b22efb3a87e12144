import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {AnimatedPressable, usePressScale} from '../base/press';
import {slotIcon} from '../base/slotIcon';
import {Spinner} from '../spinner/Spinner';
import {buttonRole, frame, type IconButtonProps} from './buttonFrame';

type ButtonIconPrimaryProps = IconButtonProps & {type?: 'primary' | 'hero'};

/** A round call to action that holds one icon. */
export function ButtonIconPrimary({
  icon,
  accessibilityLabel,
  type = 'primary',
  disabled = false,
  loading = false,
  onPress,
  style,
}: ButtonIconPrimaryProps) {
  const colors = useColors();
  const {scale, ...press} = usePressScale();
  const step = type === 'hero' ? 'xl' : 'l';
  const side = semanticSize.component[step];
  const glyph = {
    size: semanticSize.icon[step],
    color: colors[disabled ? 'icon/tertiary' : 'icon/on-brand'],
  };

  return (
    <AnimatedPressable
      {...press}
      {...buttonRole(accessibilityLabel, disabled, loading)}
      onPress={onPress}
      style={[
        frame.button,
        frame.clip,
        {
          width: side,
          height: side,
          backgroundColor: colors[disabled ? 'surface/secondary' : 'surface/brand-base'],
          transform: [{scale}],
        },
        style,
      ]}>
      {loading ? <Spinner {...glyph} /> : slotIcon(icon, glyph)}
    </AnimatedPressable>
  );
}
