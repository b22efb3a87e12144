import {StyleSheet, View} from 'react-native';
import Svg, {Line} from 'react-native-svg';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {Tag} from '@/components/Tag';
import {BG_DEFAULT_V2, PRIMARY, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatDateTime, parseDateTime} from '@/i18n/dates';
import {takesPlural} from '@/i18n/timeUnits';
import type {Draw, DrawPhase} from '@/records/draws';
import {wp} from '@/utils/sizing';

import {useCountdown} from './useCountdown';

const WEEKLY = {muted: '#5C566D', ground: BG_DEFAULT_V2, pill: PRIMARY};
const MONTHLY = {muted: '#9B8567', ground: '#FBF3E2', pill: '#8A6420'};
const NOTCH = wp(20);

const dayText = (date?: string) => formatDateTime(parseDateTime(date), 'D MMM');

function CountdownUnit({value, label, muted}: {value: number; label: string; muted: string}) {
  return (
    <View style={styles.unit}>
      <CustomText type="H5">{String(value).padStart(2, '0')}</CustomText>
      <CustomText type="P4" color={muted}>
        {label}
      </CustomText>
    </View>
  );
}

function DashedDivider({color}: {color: string}) {
  return (
    <View style={styles.filling}>
      <Svg width="100%" height={2}>
        <Line x1={0} x2="100%" y1={1} y2={1} stroke={color} strokeWidth={1} strokeDasharray="4 4" />
      </Svg>
    </View>
  );
}

type Props = {draw: Draw; nextDraw?: string; phase?: DrawPhase};

/** A draw as a ticket: when it takes place, how many tickets the customer holds, and the prize. */
export function DrawCard({draw, nextDraw, phase}: Props) {
  const text = useText();
  const {days, hours, minutes} = useCountdown(nextDraw || draw.nextDrawDate || draw.drawDate);
  const {muted, ground, pill} =
    draw.type === 'monthly' || draw.prizeVariant === 'gold' ? MONTHLY : WEEKLY;
  const background = draw.bg_image || draw.background_image || draw.bgImage;
  const [start, end] = [dayText(phase?.startDate), dayText(phase?.endDate)];
  const {ticketsCount = 0} = draw;
  // A table without the singular has one word for every count.
  const singular = takesPlural(ticketsCount) ? '' : text('draw_ticket');
  const tickets = singular || text('draw_tickets') || text('navbar_event_tickets', 'tickets');
  const daysWord = takesPlural(days) ? text('days', 'days') : text('day', 'day');
  const colon = <CustomText type="H5">:</CustomText>;

  return (
    <View style={[styles.card, {backgroundColor: ground}]}>
      {background ? <Picture source={background} style={StyleSheet.absoluteFill} /> : null}
      <View style={styles.row}>
        <View style={styles.filling}>
          <CustomText type="H5" line={1}>
            {draw.title}
          </CustomText>
          {start && end ? (
            <CustomText type="P3" line={1} color={muted}>
              {[text('from', 'From'), start, text('to', 'to'), end].join(' ')}
            </CustomText>
          ) : null}
        </View>
        <View style={styles.countdown}>
          <CountdownUnit value={days} label={daysWord} muted={muted} />
          {colon}
          <CountdownUnit value={hours} label={text('hrs') || text('hours', 'hrs')} muted={muted} />
          {colon}
          <CountdownUnit
            value={minutes}
            label={text('min') || text('minutes', 'min')}
            muted={muted}
          />
        </View>
      </View>
      <View style={styles.perforation}>
        <View style={styles.notch} />
        <DashedDivider color="#D2CDEF" />
        <View style={styles.notch} />
      </View>
      <View style={styles.row}>
        {draw.icon ? <Picture source={draw.icon} resizeMode="contain" style={styles.icon} /> : null}
        <CustomText type="P1_BOLD" style={styles.filling}>
          {`${ticketsCount} ${tickets}`}
        </CustomText>
        {draw.prizeLabel ? (
          <Tag label={draw.prizeLabel} color={WHITE} backgroundColor={pill} style={styles.prize} />
        ) : null}
      </View>
    </View>
  );
}

const row = {flexDirection: 'row', alignItems: 'center', gap: wp(8)} as const;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: wp(16),
    paddingVertical: wp(16),
    borderRadius: wp(24),
    overflow: 'hidden',
  },
  row: {...row, paddingHorizontal: wp(16)},
  filling: {flex: 1},
  countdown: {flexDirection: 'row', gap: wp(2)},
  unit: {alignItems: 'center', minWidth: wp(30)},
  perforation: {...row, marginHorizontal: -NOTCH / 2, marginVertical: wp(4)},
  notch: {width: NOTCH, height: NOTCH, borderRadius: NOTCH / 2, backgroundColor: WHITE},
  icon: {width: wp(28), height: wp(28), borderRadius: wp(14)},
  prize: {alignSelf: 'center', flexShrink: 1},
});
