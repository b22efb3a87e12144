import {semanticSize, typography} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {TokenText} from '@/components/TokenText';
import {memberInitial} from '@/screens/wallet/wording';

import {useWalletDs} from './useWalletDs';

const LOOKS = {
  row: {
    side: semanticSize.component.m,
    type: typography.bodyM.bold,
    ground: 'surface/brand-tint',
    ink: 'text/brand',
  },
  hero: {
    side: semanticSize.component.l,
    type: typography.bodyL.bold,
    ground: 'overlay/s',
    ink: 'text/on-brand',
  },
  page: {
    side: semanticSize.image.xl,
    type: typography.title.page,
    ground: 'surface/secondary',
    ink: 'text/tertiary',
  },
} as const;

/** A disc with the first letter of a name. */
export function ContactAvatar({name, look = 'row'}: {name: string; look?: keyof typeof LOOKS}) {
  const {c} = useWalletDs();
  const {side, type, ground, ink} = LOOKS[look];
  return (
    <View
      aria-hidden
      style={[styles.disc, {width: side, height: side, backgroundColor: c[ground]}]}>
      <TokenText type={type} color={ink} allowFontScaling={false}>
        {memberInitial(name)}
      </TokenText>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {alignSelf: 'center', alignItems: 'center', justifyContent: 'center', borderRadius: 999},
});
