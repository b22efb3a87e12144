import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {spaceSeparated} from '@/i18n/money';
import {useCartBadge} from '@/shop/cart/useCartBadge';
import {useLoyaltyExperiment} from '@/shop/pearls/useLoyaltyExperiment';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {TOP_ROW_HEIGHT} from './AnimationProvider';
import type {BarLook} from './useHomeAnimation';

type Looking = {look: BarLook};

export function BarIcon({name, look}: Looking & {name: string}) {
  return (
    <View>
      <Icon name={name} size={hp(18)} color={colors.white} />
      <Animated.View style={[StyleSheet.absoluteFill, look.animatedIconColor]}>
        <Icon name={name} size={hp(18)} color={colors.TextSelected} />
      </Animated.View>
    </View>
  );
}

type GlassProps = Looking & {label: string; onPress: () => void; children: ReactNode};

function GlassButton({look, label, onPress, children}: GlassProps) {
  const press = () => {
    haptic('impactLight');
    onPress();
  };
  return (
    <Pressable accessibilityRole="button" aria-label={label} hitSlop={5} onPress={press}>
      <Animated.View style={[styles.glass, look.animatedGlassBackground]}>{children}</Animated.View>
    </Pressable>
  );
}

function PearlsPill({look}: Looking) {
  const text = useText();
  const go = useGo();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const {tier_level, available_pearls = 0, icon} = useAppSelector(selectPearlLoyaltyData) ?? {};
  const hasPearls = useLoyaltyExperiment(isLogin);
  if (!hasPearls || !isLogin || !tier_level) {
    return null;
  }
  const balance = spaceSeparated(available_pearls);
  return (
    <GlassButton
      look={look}
      label={`${text('home_your_pearls', 'Your pearls')}: ${balance}`}
      onPress={() => go('PEARL_NAVIGATOR', 'PEARL_GAME_HUB')}>
      <Picture source={icon} style={styles.pearl} />
      <CustomText animated type="DM_SANS_BOLD_14" style={[styles.balance, look.animatedTextColor]}>
        {balance}
      </CustomText>
    </GlassButton>
  );
}

/** The end of the app bar's top row. */
export function BarButtons({look}: Looking) {
  const text = useText();
  const go = useGo();
  const gate = useSignInGate();
  const inBasket = useCartBadge();
  return (
    <>
      <PearlsPill look={look} />
      <GlassButton
        look={look}
        label={text('home_saved_places', 'Shops you love')}
        onPress={() => gate() && go('Private', 'Favourites')}>
        <BarIcon name="heart-line" look={look} />
      </GlassButton>
      <GlassButton
        look={look}
        label={text('home_open_basket', 'Open your basket')}
        onPress={() => go('Common', 'Basket')}>
        <BarIcon name="shopping-bag-line" look={look} />
        {inBasket > 0 && (
          <View style={styles.count}>
            <CustomText type="P4_BOLD" color={colors.white} textAlign="center">
              {inBasket}
            </CustomText>
          </View>
        )}
      </GlassButton>
    </>
  );
}

const styles = StyleSheet.create({
  glass: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(4),
    minWidth: TOP_ROW_HEIGHT,
    height: TOP_ROW_HEIGHT,
    borderRadius: TOP_ROW_HEIGHT / 2,
  },
  pearl: {width: hp(24), height: hp(24), marginStart: wp(4), borderRadius: wp(12)},
  balance: {marginEnd: wp(10)},
  count: {
    position: 'absolute',
    top: -4,
    end: -4,
    justifyContent: 'center',
    minWidth: 17,
    height: 17,
    paddingHorizontal: 4,
    borderRadius: 9,
    backgroundColor: colors.red.tag,
  },
});
