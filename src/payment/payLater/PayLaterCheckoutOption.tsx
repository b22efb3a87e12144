import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Radio} from '@/components/form/Radio';
import {BLACK} from '@/constants/palette';
import {wp} from '@/utils/sizing';

import {PayLaterIcon} from './PayLaterIcon';
import {type Instalment, PayLaterScheduleRow} from './PayLaterScheduleRow';

type Props = {
  info: {icon?: string; title?: string; subtitle?: string; schedule?: Instalment[]};
  selected: boolean;
  onPress: () => void;
};

/** The pay-later row of a payment list; once chosen it shows the instalments. */
export function PayLaterCheckoutOption({info, selected, onPress}: Props) {
  const {icon, title, subtitle, schedule = []} = info;
  const showsSchedule = selected && schedule.length > 0;
  return (
    <View style={[styles.block, showsSchedule && styles.open]}>
      <TouchableOpacity
        accessibilityRole="radio"
        accessibilityLabel={[title, subtitle].filter(Boolean).join(', ')}
        aria-checked={selected}
        activeOpacity={0.7}
        onPress={() => onPress()}
        style={styles.header}>
        <Radio isChecked={selected} variant="primary" />
        <PayLaterIcon uri={icon} size={40} style={styles.icon} />
        <View style={styles.texts}>
          {title ? (
            <CustomText type="P1_MEDIUM" color={BLACK} allowFontScaling={false}>
              {title}
            </CustomText>
          ) : null}
          {subtitle ? (
            <CustomText type="P3_MEDIUM" color="#6B6B6B" allowFontScaling={false}>
              {subtitle}
            </CustomText>
          ) : null}
        </View>
      </TouchableOpacity>
      {showsSchedule && <PayLaterScheduleRow schedule={schedule} contentStyle={styles.block} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {alignSelf: 'stretch'},
  open: {gap: wp(8), marginBottom: wp(16)},
  header: {flexDirection: 'row', alignItems: 'center', paddingVertical: 8, borderRadius: 12},
  icon: {marginStart: 10, marginEnd: 8},
  texts: {flex: 1, alignItems: 'flex-start', gap: 2},
});
