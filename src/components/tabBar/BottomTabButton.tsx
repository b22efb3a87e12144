import {letterRoom, Movaro} from '@brevant/design-system';
import type {ComponentType} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {PRIMARY, SECONDARY, WHITE} from '@/constants/palette';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

export type TabIcon = ComponentType<{size: number; color: string; isFocused: boolean}>;

type Props = {
  routeName: string;
  displayName?: string;
  /** A glyph's name, where no component draws the icon. */
  iconName?: string;
  IconComponent?: TabIcon | null;
  onPress: (routeName: string) => void;
  isFocused: boolean;
  /** The number on the icon; none for 0. */
  basketCount?: number;
  /** The customer is a member. */
  showProTag?: boolean;
  /** Smaller, beside the assistant's button. */
  compact?: boolean;
};

/** One tab of a floating bar. */
export default function BottomTabButton({
  routeName,
  displayName = '',
  iconName = '',
  IconComponent = null,
  onPress,
  isFocused,
  basketCount = 0,
  showProTag = false,
  compact = false,
}: Props) {
  const isShipping = useAppSelector(isGcc);
  const color = isFocused ? PRIMARY : SECONDARY;
  const size = hp(compact ? 22 : 25);
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={basketCount > 0 ? `${displayName}, ${basketCount}` : displayName}
      aria-selected={isFocused}
      hitSlop={{top: hp(20), bottom: hp(20)}}
      onPress={() => onPress(routeName)}
      style={({pressed}) => [
        styles.item,
        {height: hp(compact ? 54 : 60)},
        pressed && styles.pressed,
      ]}>
      <View style={styles.icon}>
        {IconComponent ? (
          <IconComponent size={size} color={color} isFocused={isFocused} />
        ) : routeName === 'Home' ? (
          <Movaro logoOnly size={size} color={color} />
        ) : (
          <Icon name={iconName} size={size} color={color} />
        )}
        {basketCount > 0 && (
          <View style={styles.badge}>
            <CustomText type="P4_BOLD" color={WHITE}>
              {basketCount}
            </CustomText>
          </View>
        )}
        {showProTag && !isShipping && (
          <View style={[styles.tag, {backgroundColor: color}]}>
            <CustomText type="P5_MEDIUM" color={WHITE} fontSize={8} lineHeight={10}>
              pro
            </CustomText>
          </View>
        )}
      </View>
      <CustomText
        type="P3_MEDIUM"
        color={color}
        textAlign="center"
        line={1}
        style={[letterRoom, compact && styles.compactLabel]}
        {...(compact ? {fontSize: normalize(11), lineHeight: normalize(14)} : {})}>
        {displayName}
      </CustomText>
    </Pressable>
  );
}

const BADGE = 16;

const styles = StyleSheet.create({
  item: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: hp(3)},
  pressed: {opacity: 0.8},
  /** "Favourites" is a little wider than its tab, and the tabs have room between them. */
  compactLabel: {maxWidth: '120%', marginHorizontal: -wp(4)},
  icon: {alignItems: 'center', justifyContent: 'center'},
  badge: {
    position: 'absolute',
    top: -4,
    start: '55%',
    minWidth: BADGE,
    height: BADGE,
    paddingHorizontal: 4,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F80046',
  },
  tag: {position: 'absolute', top: -3, start: '60%', paddingHorizontal: wp(4), borderRadius: 5},
});
