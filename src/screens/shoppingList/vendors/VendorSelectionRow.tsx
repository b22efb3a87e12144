import {
  ChevronForward,
  semanticCornerRadius,
  semanticSize,
  semanticSpacing,
  typography,
} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';

const {component, layout} = semanticSpacing;
const LOGO = 44;

type Props = {name: string; logo?: string; separator?: boolean; onPress: () => void};

export function VendorSelectionRow({name, logo, separator = true, onPress}: Props) {
  const {colors, isArabic} = useDesignSystem();
  const ground = {backgroundColor: colors['surface/secondary']};
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={onPress}
      style={({pressed}) => [
        styles.row,
        pressed && {backgroundColor: colors['overlay/xs-inverse']},
      ]}>
      <Picture source={logo} style={[styles.logo, ground]} />
      <TokenText type={typography.bodyM.bold} numberOfLines={1} style={styles.name}>
        {name}
      </TokenText>
      <View style={[styles.circle, ground]}>
        <ChevronForward arabic={isArabic} size={semanticSize.icon.s} color={colors['icon/base']} />
      </View>
      {separator && <View style={[styles.line, {backgroundColor: colors['border/subtle']}]} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: component.m,
    paddingHorizontal: layout.m,
    paddingVertical: component.s,
  },
  logo: {width: LOGO, height: LOGO, borderRadius: semanticCornerRadius.container.s},
  name: {flex: 1},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: semanticSize.component.s,
    height: semanticSize.component.s,
    borderRadius: semanticCornerRadius.full,
  },
  line: {position: 'absolute', bottom: 0, start: layout.m + LOGO + component.m, end: 0, height: 1},
});
