import {
  ChevronBack,
  ChevronForward,
  semanticCornerRadius,
  semanticSize,
  semanticSpacing,
  typography,
} from '@brevant/design-system';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme';
import {TokenText} from '@/components/TokenText';
import type {PearlRedemption} from '@/records/pearlRewards';

type Props = {
  item: PearlRedemption;
  hasAction: boolean;
  showSeparator?: boolean;
  onPress?: () => void;
};

export function RedeemedItemRow({item, hasAction, showSeparator = true, onPress}: Props) {
  const {colors, isArabic} = useDesignSystem();
  const ground = {backgroundColor: colors['surface/secondary']};
  const Chevron = isArabic ? ChevronBack : ChevronForward;
  const row = [
    styles.row,
    showSeparator && styles.separated,
    {borderColor: colors['border/subtle']},
  ];
  const content = (
    <>
      <View style={[styles.thumbnail, ground]}>
        {item.image ? (
          <Picture source={item.image} resizeMode="contain" style={styles.picture} />
        ) : null}
      </View>
      <View style={styles.words}>
        <TokenText type={typography.bodyM.medium} numberOfLines={2}>
          {item.name}
        </TokenText>
        <TokenText type={typography.caption.regular} color="text/secondary" numberOfLines={1}>
          {item.date}
        </TokenText>
      </View>
      {hasAction && (
        <View style={[styles.chevron, ground]}>
          <Chevron size={semanticSize.icon.s} color={colors['icon/base']} />
        </View>
      )}
    </>
  );
  return onPress ? (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={item.name}
      activeOpacity={0.85}
      onPress={onPress}
      style={row}>
      {content}
    </TouchableOpacity>
  ) : (
    <View style={row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: semanticSpacing.component.s,
    paddingVertical: semanticSpacing.component.s,
  },
  separated: {borderBottomWidth: StyleSheet.hairlineWidth},
  thumbnail: {
    width: semanticSize.image.m,
    height: semanticSize.image.m,
    borderRadius: semanticCornerRadius.container.m,
    overflow: 'hidden',
  },
  picture: {flex: 1},
  words: {flex: 1, minHeight: 38, justifyContent: 'center', gap: semanticSpacing.component['3xs']},
  chevron: {
    alignItems: 'center',
    justifyContent: 'center',
    width: semanticSize.component.s,
    height: semanticSize.component.s,
    borderRadius: semanticCornerRadius.full,
  },
});
