import {CommonActions, useNavigation} from '@react-navigation/native';
import {Fragment} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Svg, {Line} from 'react-native-svg';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT_V2, BLACK, colors, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {
  getStartTitleLines,
  hasTickets,
  type Stat,
  ticketStats,
  withPlainSpaces,
} from './drawTickets';

const HEIGHT = wp(54);
const NOTCH = wp(16);
const BOLD = {type: 'P1_BOLD', color: BLACK, fontSize: wp(16), lineHeight: wp(20)} as const;

export const useDrawCouponsVisible = () =>
  useAppSelector(state => state.auth.isLogin && state.home.draw_info !== null);

function VerticalPerforation() {
  return (
    <View>
      <Svg width={NOTCH} height={HEIGHT}>
        <Line
          x1={NOTCH / 2}
          x2={NOTCH / 2}
          y1={wp(10)}
          y2={HEIGHT - wp(10)}
          stroke="#D2CDEF"
          strokeWidth={1.5}
          strokeDasharray="4 4"
        />
      </Svg>
      <View style={[styles.notch, {top: -NOTCH / 2}]} />
      <View style={[styles.notch, {bottom: -NOTCH / 2}]} />
    </View>
  );
}

type TicketStatProps = Stat & {label: string; isLast: boolean; isNarrow: boolean};

function TicketStat({count, icon, label, isLast, isNarrow}: TicketStatProps) {
  return (
    <View style={[styles.stat, isLast && styles.lastStat]}>
      <View style={styles.count}>
        {icon ? (
          <Picture
            source={icon}
            resizeMode="contain"
            style={[styles.icon, isNarrow && styles.narrowIcon]}
          />
        ) : null}
        <CustomText {...BOLD}>{count}</CustomText>
      </View>
      <CustomText type="P3" color="#5C566D" fontSize={wp(12)} lineHeight={wp(16)} line={1}>
        {label}
      </CustomText>
    </View>
  );
}

/** The customer's tickets in the draws, or the invitation to earn some. */
export function DrawCouponsHome() {
  const text = useText();
  const navigation = useNavigation();
  const draw = useAppSelector(state => state.home.draw_info) ?? {};
  const has_tickets = hasTickets(draw);
  const {title, image} = draw.no_tickets_widget ?? {};
  const stats = ticketStats(draw);

  function open() {
    haptic('impactMedium');
    AnalyticService.recordEvent('clicked_widget_raffle', null, {has_tickets});
    navigation.dispatch(CommonActions.navigate('DrawCouponModal'));
  }

  if (has_tickets) {
    return (
      <Pressable accessibilityRole="button" onPress={open} style={styles.bar}>
        <CustomText {...BOLD} fontSize={wp(15)} line={2} style={styles.title}>
          {withPlainSpaces(draw.widget_title)}
        </CustomText>
        {stats.map((stat, index) => (
          <Fragment key={index}>
            <VerticalPerforation />
            <TicketStat
              {...stat}
              label={text('navbar_event_tickets', 'Tickets')}
              isLast={index === stats.length - 1}
              // A third draw has room only beside narrow icons, which alone tell the draws apart.
              isNarrow={stats.length > 2}
            />
          </Fragment>
        ))}
      </Pressable>
    );
  }
  return image ? (
    <Pressable accessibilityRole="button" onPress={open} style={[styles.bar, styles.start]}>
      <Picture source={image} style={StyleSheet.absoluteFill} />
      <View style={styles.lines}>
        {getStartTitleLines(title).map((line, index) => (
          <CustomText key={index} {...BOLD} line={1}>
            {line}
          </CustomText>
        ))}
      </View>
    </Pressable>
  ) : null;
}

/** No screen uses it. */
export function CouponItem({title, couponCounts}: {title: string; couponCounts: number}) {
  return (
    <View style={styles.coupon}>
      <CustomText type="P3_MEDIUM" color={colors.secondary.light}>
        {title}
      </CustomText>
      <CustomText type="P2_MEDIUM">{couponCounts}</CustomText>
      <Icon name="coupon-line" size={wp(16)} color={colors.primary} />
    </View>
  );
}

const row = {flexDirection: 'row', alignItems: 'center'} as const;

const styles = StyleSheet.create({
  bar: {...row, height: HEIGHT, borderRadius: HEIGHT, backgroundColor: BG_DEFAULT_V2},
  title: {flex: 1, marginStart: wp(16), marginEnd: isRTL() ? 0 : wp(8)},
  notch: {
    position: 'absolute',
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: WHITE,
  },
  stat: {alignItems: 'center', gap: wp(2), paddingHorizontal: wp(12)},
  lastStat: {paddingEnd: wp(20)},
  count: {...row, gap: wp(4)},
  icon: {width: wp(36), height: wp(20)},
  narrowIcon: {width: wp(16)},
  start: {paddingHorizontal: wp(16), overflow: 'hidden'},
  lines: {width: wp(168)},
  coupon: {
    ...row,
    gap: wp(4),
    height: wp(32),
    marginHorizontal: wp(2),
    paddingHorizontal: wp(12),
    borderRadius: wp(16),
    backgroundColor: WHITE,
  },
});
