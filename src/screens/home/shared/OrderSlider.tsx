import {useEffect} from 'react';
import {Pressable, StyleSheet, TouchableOpacity, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {ChevronPill, useTrackButton} from '@/components/cardParts';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {type OrderRow, SHOP_ORDER} from '@/records/orderList';
import {
  activeStep,
  findLiveOrder,
  getLiveOrderEta,
  getStatusTime,
} from '@/screens/orders/shared/orderStatus';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {type OrderCardProps, useOrderPress} from './useOrderPress';

const isFromShop = (order: OrderRow) => order.service_type === SHOP_ORDER;
const logoOf = (order: OrderRow) => (isFromShop(order) ? order.vendor_logo : order.service_logo);

const ENTERS_FROM = isRTL() ? 24 : -24;

function ActiveFill() {
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(1, {duration: 500})), [shown]);
  const entering = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{translateX: ENTERS_FROM * (1 - shown.get())}],
  }));
  return <Animated.View style={[styles.fill, entering]} />;
}

function Steps({active}: {active: number}) {
  return (
    <View style={styles.steps}>
      {[1, 2, 3].map(step => (
        <View key={step} style={[styles.step, step < active && styles.done]}>
          {step === active && <ActiveFill />}
        </View>
      ))}
    </View>
  );
}

/** A running order: when it comes, from whom, and how far it is. */
export function OrderSlider(props: OrderCardProps) {
  const {item, isMovaroAI} = props;
  const {track} = useOrderPress(props);
  const button = useTrackButton();
  const title = useAppSelector(({orders}) =>
    isFromShop(item)
      ? getLiveOrderEta(findLiveOrder(orders.live_orders, item.id), {
          eta: item.eta,
          etaUnit: item.etaUnit,
          emptyEtaDefault: '1',
        })
      : getStatusTime(item),
  );
  const detail = {type: 'DM_SANS_BOLD_12', color: colors.secondary.text, line: 1} as const;
  return (
    <Pressable {...button} onPress={track} style={[styles.card, isMovaroAI && styles.inChat]}>
      <Picture source={logoOf(item)} resizeMode="contain" style={styles.logo} />
      <View style={styles.texts}>
        <CustomText type="ABC_GRAVITY_SEMI_CONDENSED_UNLICENSED_TRIAL_16" line={1} lineHeight={19}>
          {title}
        </CustomText>
        <View style={styles.details}>
          <CustomText {...detail} style={styles.name}>
            {isFromShop(item) ? item.vendor_name : item.service_name}
          </CustomText>
          {item.track_message !== '' && (
            <>
              {/* Inside the message, the dot would be at its far end where that reads the other way. */}
              <CustomText {...detail}>·</CustomText>
              <CustomText {...detail} style={styles.message}>
                {item.track_message}
              </CustomText>
            </>
          )}
        </View>
        <Steps active={activeStep(item)} />
      </View>
      <View style={[styles.logo, styles.arrow]}>
        <Icon name={isRTL() ? 'arrow-left-line' : 'arrow-right-line'} size={20} />
      </View>
    </Pressable>
  );
}

/** An order that waits for the customer to choose replacements. */
export function OrderSliderAlternative(props: OrderCardProps) {
  const {item} = props;
  const text = useText();
  const {chooseReplacements} = useOrderPress(props);
  const button = useTrackButton();
  const missing = String(item.suggestions?.count_original ?? 0);
  return (
    <TouchableOpacity
      {...button}
      activeOpacity={0.8}
      onPress={chooseReplacements}
      style={[styles.card, styles.alert]}>
      <Picture source={logoOf(item)} resizeMode="contain" style={[styles.logo, styles.tile]} />
      <View style={styles.texts}>
        <CustomText type="P2_BOLD" line={1}>
          {item.vendor_name}
        </CustomText>
        <CustomText type="P3_MEDIUM" line={1} color="#FF4443">
          {item.track_message ||
            text('home_replacements', 'Replacement for ### items').replace('###', missing)}
        </CustomText>
      </View>
      <ChevronPill
        label={text('select', 'Select')}
        color={colors.TextSelected}
        ink={colors.TextSelected}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(10),
    height: 64,
    paddingHorizontal: 9,
    borderRadius: 32,
    backgroundColor: colors.background,
  },
  inChat: {backgroundColor: colors.white},
  alert: {paddingHorizontal: 12, borderRadius: 20, backgroundColor: colors.red.light},
  logo: {width: 46, height: 46, borderRadius: 23, backgroundColor: colors.white},
  tile: {width: 40, height: 40, borderRadius: 12},
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    ...shadows.card,
  },
  texts: {flex: 1},
  details: {flexDirection: 'row', gap: wp(3)},
  name: {flexShrink: 1, textTransform: 'capitalize'},
  message: {flexShrink: 0, maxWidth: '75%', textTransform: 'capitalize'},
  steps: {flexDirection: 'row', gap: 4, marginTop: 3},
  step: {flex: 1, height: 8, borderRadius: 4, backgroundColor: '#E6E3EE', overflow: 'hidden'},
  done: {backgroundColor: colors.black},
  fill: {width: '80%', height: 8, borderRadius: 4, backgroundColor: colors.black},
});
