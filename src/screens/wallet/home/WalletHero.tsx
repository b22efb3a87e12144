import {ChevronForward, semanticSize, Sideways, Toast, typography} from '@brevant/design-system';
import {type ReactNode, useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Gradient} from '@/components/Gradient';
import {Icon} from '@/components/Icon';
import {TokenText} from '@/components/TokenText';
import {WalletBrandNavBar} from '@/screens/wallet/visuals/bars';
import {BalanceCard, MiniCard} from '@/screens/wallet/visuals/glassCards';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {useScreenSize} from '@/utils/sizing';

const ICONS = {deposit: 'add', transfer: 'send-plane', redeem: 'ri-coupon-line'};

export type QuickAction = {
  key: keyof typeof ICONS;
  label: string;
  onPress: () => void;
};

type Props = {
  navTitle: string;
  customerName: string;
  balanceLabel: string;
  quickActions: QuickAction[];
  transactionsTitle: string;
  transactionsSubtitleLine1: string;
  transactionsSubtitleLine2: string;
  onTransactionsPress: () => void;
  cardsTitle: string;
  onCardsPress: () => void;
  cardPreviews: {lastFour: string}[];
  emptyCardsLabel: string;
  noticeTitle?: string | null;
};

/** Below this width a tile's title is cut off in the usual size. */
const NARROW = 360;
const onBrand = {color: 'text/on-brand', numberOfLines: 1, allowFontScaling: false} as const;

export function WalletHero(props: Props) {
  const {c, locale} = useWalletDs();
  const screen = useScreenSize();
  const [height] = useState(Math.round((screen.height * 503) / 812));
  const small = {...onBrand, type: typography.bodyS.regular};
  return (
    <View>
      <Gradient
        colors={[c['surface/brand-base'], c['surface/brand-strong']]}
        style={[styles.gradient, {height}]}
      />
      <WalletBrandNavBar title={props.navTitle} />
      <View style={styles.content}>
        <BalanceCard name={props.customerName} amount={props.balanceLabel} />
        <View style={styles.row}>
          {props.quickActions.map(({key, label, onPress}) => (
            <Tile key={key} onPress={onPress} style={styles.action}>
              <Icon name={ICONS[key]} size={semanticSize.icon.l} color="white" />
              <TokenText {...onBrand} type={typography.bodyM.bold}>
                {label}
              </TokenText>
            </Tile>
          ))}
        </View>
        <View style={styles.row}>
          <SummaryTile title={props.transactionsTitle} onPress={props.onTransactionsPress}>
            <View>
              <TokenText {...small}>{props.transactionsSubtitleLine1}</TokenText>
              <TokenText {...small}>{props.transactionsSubtitleLine2}</TokenText>
            </View>
          </SummaryTile>
          <SummaryTile title={props.cardsTitle} onPress={props.onCardsPress}>
            {props.cardPreviews.length === 0 ? (
              <TokenText {...small}>{props.emptyCardsLabel}</TokenText>
            ) : (
              <Sideways
                onTouchStart={event => event.stopPropagation()}
                onTouchMove={event => event.stopPropagation()}
                style={styles.strip}
                contentContainerStyle={styles.previews}>
                {props.cardPreviews.map(({lastFour}, index) => (
                  <MiniCard
                    key={`${lastFour} ${index}`}
                    last4={lastFour}
                    style={[typography.caption.regular[locale], {color: c['text/on-brand']}]}
                  />
                ))}
              </Sideways>
            )}
          </SummaryTile>
        </View>
        {props.noticeTitle ? (
          <WalletNoticeToast title={props.noticeTitle} style={styles.notice} />
        ) : null}
      </View>
    </View>
  );
}

function WalletNoticeToast({title, style}: {title: string; style?: StyleProp<ViewStyle>}) {
  const {arabic} = useWalletDs();
  return <Toast title={title} type="positive" showIcon arabic={arabic} style={style} />;
}

type TileProps = {onPress: () => void; children: ReactNode};

function Tile({onPress, style, children}: TileProps & {style: ViewStyle}) {
  const {c} = useWalletDs();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [
        styles.tile,
        style,
        {backgroundColor: c['overlay/s']},
        pressed && styles.pressed,
      ]}>
      {children}
    </Pressable>
  );
}

function SummaryTile({title, onPress, children}: TileProps & {title: string}) {
  const {c, arabic} = useWalletDs();
  const {bold} = useScreenSize().width < NARROW ? typography.bodyS : typography.bodyM;
  return (
    <Tile onPress={onPress} style={styles.summary}>
      <View style={styles.heading}>
        <TokenText {...onBrand} type={bold} style={styles.title}>
          {title}
        </TokenText>
        <ChevronForward size={semanticSize.icon.s} color={c['overlay/l']} arabic={arabic} />
      </View>
      {children}
    </Tile>
  );
}

const styles = StyleSheet.create({
  gradient: {position: 'absolute', top: 0, start: 0, end: 0},
  content: {gap: 15, marginTop: 8, paddingHorizontal: 16},
  row: {flexDirection: 'row', gap: 15},
  tile: {flex: 1, padding: 12, borderRadius: 16, overflow: 'hidden'},
  pressed: {opacity: 0.7},
  action: {alignItems: 'center', gap: 6, paddingHorizontal: 4},
  summary: {justifyContent: 'space-between', height: 100},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 4},
  title: {flexShrink: 1},
  strip: {flexGrow: 0, marginHorizontal: -12},
  previews: {gap: 6, paddingHorizontal: 12},
  notice: {position: 'absolute', top: 0, start: 16, end: 16},
});
