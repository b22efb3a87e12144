import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../../theme/useColors';
import {shadowM} from '../../../tokens/shadow';
import {semanticSpacing} from '../../../tokens/spacing';
import {Photo, type PhotoSource} from '../../base/Photo';

type Props = {
  logo?: PhotoSource;
  diameter: number;
  shadow?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function LogoCircle({logo, diameter, shadow = false, style}: Props) {
  const colors = useColors();
  if (logo === undefined) {
    return null;
  }
  const circle = {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: colors['surface/secondary'],
  };
  return (
    <View style={[circle, styles.holder, shadow && [shadowM, styles.rim], style]}>
      <Photo source={logo} style={[styles.logo, {borderRadius: diameter / 2}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  holder: {pointerEvents: 'none'},
  // Sets the logo off from the photograph under it.
  rim: {padding: semanticSpacing.component['3xs']},
  logo: {flex: 1},
});
