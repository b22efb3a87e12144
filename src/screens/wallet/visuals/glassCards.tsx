import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useScreenSize} from '@/utils/sizing';

import {GlassCard} from './GlassCard';
import {useWalletDs} from './useWalletDs';

const white = (opacity: number) => ({color: 'white', opacity});
const ACROSS = {x1: 0, y1: 0, x2: 1, y2: 0};
const GLASS = {
  bodyColors: [white(0.24), white(0.19)],
  wedgeColors: [white(0.08), white(0.16)],
  bodyDirection: ACROSS,
  wedgeDirection: ACROSS,
} as const;

const FOLD = {foldStart: 0.26, foldEnd: {x: 0.94, y: 0.5}, fade: 0.25};
const ARABIC_FOLD = {foldStart: 0, foldStartY: 0, foldEnd: {x: 0.5, y: 0.75}, fade: 0.35};

const onCard = {line: 1, color: 'white', allowFontScaling: false};

/** Its measures are those of a design 965 wide. */
export function BalanceCard({name, amount, width}: {name: string; amount: string; width?: number}) {
  const {arabic} = useWalletDs();
  const screen = useScreenSize();
  const k = (width ?? screen.width - 32) / 965;
  return (
    <GlassCard
      {...GLASS}
      {...(arabic ? ARABIC_FOLD : FOLD)}
      width={965 * k}
      height={303 * k}
      radius={50 * k}
      mirror={arabic}>
      <CustomText
        {...onCard}
        fontWeight="400"
        fontSize={40 * k}
        lineHeight={56 * k}
        style={[styles.placed, {start: 68 * k, end: 68 * k, top: 58 * k}]}>
        {name}
      </CustomText>
      <CustomText
        {...onCard}
        testID="wallet_balance"
        fontWeight="900"
        fontSize={88 * k}
        lineHeight={112 * k}
        letterSpacing={-1}
        style={[styles.placed, {start: 66 * k, end: 66 * k, top: 138 * k}]}>
        {amount}
      </CustomText>
    </GlassCard>
  );
}

type MiniCardProps = {last4: string; width?: number; style?: StyleProp<TextStyle>};

/** Its measures are those of a design 60 wide. */
export function MiniCard({last4, width = 60, style}: MiniCardProps) {
  const {arabic} = useWalletDs();
  const k = width / 60;
  return (
    <GlassCard
      {...GLASS}
      width={width}
      height={40 * k}
      radius={8 * k}
      foldStart={0.2}
      foldEnd={{x: 1, y: 0.375}}
      mirror={arabic}>
      <CustomText
        {...onCard}
        fontWeight="400"
        fontSize={12 * k}
        lineHeight={13 * k}
        style={[styles.placed, {start: 4.5 * k, top: 21 * k}, style]}>
        {last4}
      </CustomText>
    </GlassCard>
  );
}

const styles = StyleSheet.create({placed: {position: 'absolute'}});
