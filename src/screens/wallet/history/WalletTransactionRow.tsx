import {semanticSize, typography} from '@brevant/design-system';
import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {Icon} from '@/components/Icon';
import {TokenText} from '@/components/TokenText';
import {leftToRight} from '@/i18n/bidi';
import type {WalletTransaction} from '@/records/wallet';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {recordTransactionClicked} from '@/store/wallet/walletAnalytics';

import {readTransaction} from './readTransaction';

export const ROW_HEIGHT = 60;
const oneLine = {numberOfLines: 1, allowFontScaling: false};

type Props = {item: WalletTransaction; currency: string};

export const WalletTransactionRow = memo(function WalletTransactionRow({item, currency}: Props) {
  const {c, arabic} = useWalletDs();
  const {icon, wording, date, isOut, signedAmount} = readTransaction(item);
  const inOrder = (figures: string) => (arabic ? leftToRight(figures) : figures);
  return (
    <Pressable onPress={() => recordTransactionClicked(item)} style={styles.row}>
      <View aria-hidden style={[styles.icon, {backgroundColor: c['surface/secondary']}]}>
        <Icon name={icon} size={semanticSize.icon.l} color={c['icon/base']} />
      </View>
      <View style={styles.body}>
        <TokenText {...oneLine} type={typography.bodyM.medium}>
          {wording}
        </TokenText>
        {date !== '' && (
          <TokenText {...oneLine} type={typography.caption.regular} color="text/tertiary">
            {date}
          </TokenText>
        )}
      </View>
      <TokenText
        {...oneLine}
        type={typography.bodyM.medium}
        color={isOut ? 'text/destructive' : 'text/success'}>
        {`${currency} ${inOrder(signedAmount)}`}
      </TokenText>
    </Pressable>
  );
});

export const TransactionBones = ({count}: {count: number}) =>
  Array.from({length: count}, (_, index) => (
    <View key={index} style={styles.row}>
      <Bone width={40} height={40} />
      <View style={styles.body}>
        <Bone width="70%" height={14} />
        <Bone width="40%" height={10} />
      </View>
      <Bone width={64} height={14} />
    </View>
  ));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
  },
  icon: {alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 20},
  body: {flex: 1, gap: 3},
});
