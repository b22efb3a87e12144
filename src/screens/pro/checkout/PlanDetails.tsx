import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Radio} from '@/components/form/Radio';
import {Icon} from '@/components/Icon';
import ProSvg from '@/components/icons/ProSvg';
import {colors} from '@/constants/palette';
import type {PaymentSchedule} from '@/records/pro';
import {Chevron} from '@/screens/pro/parts/Chevron';
import {Reveal} from '@/screens/pro/parts/Reveal';
import {hp, wp} from '@/utils/sizing';

const ROW = hp(44);
const MARK = wp(24);
const OPENS_AFTER_MS = 1000;

type Props = {payment_schedule?: PaymentSchedule; notice_banner?: string};

/** When the plan is charged, and with how much. */
export function PlanDetails({payment_schedule, notice_banner}: Props) {
  const {title = '', items = []} = payment_schedule ?? {};
  const {main, light, lighter} = colors.app.pro;
  // Unset until the list has opened by itself, or the customer has decided.
  const [isOpen, setOpen] = useState<boolean>();
  useEffect(() => {
    const timer = setTimeout(() => setOpen(chosen => chosen ?? true), OPENS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      <View style={[styles.card, {backgroundColor: lighter}]}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={Boolean(isOpen)}
          onPress={() => setOpen(!isOpen)}
          style={[styles.head, {backgroundColor: light}]}>
          <ProSvg width={wp(36)} height={wp(36)} />
          <CustomText type="P1_BOLD" style={styles.filling}>
            {title}
          </CustomText>
          <Chevron isOpen={Boolean(isOpen)} />
        </Pressable>
        <Reveal isOpen={Boolean(isOpen)} height={Math.max(items.length, 1) * ROW}>
          {items.map((item, index) => (
            <View key={index}>
              <List title={item.title} body={item.description} isActive={item.is_active} />
              {index < items.length - 1 && (
                <View
                  style={[
                    styles.connector,
                    {backgroundColor: item.is_active ? main : colors.graphic},
                  ]}
                />
              )}
            </View>
          ))}
        </Reveal>
      </View>
      {notice_banner ? (
        <View style={styles.notice}>
          <Icon name="information-outline" size={20} color={main} />
          <CustomText enableHighlight type="P3" style={styles.filling}>
            {notice_banner}
          </CustomText>
        </View>
      ) : null}
    </>
  );
}

const List = ({title, body, isActive}: {title: string; body: string; isActive: boolean}) => (
  <View style={styles.row}>
    <Radio isChecked variant={isActive ? 'pro' : 'tertiary'} />
    <CustomText type="P2_MEDIUM" line={1} style={[styles.filling, !isActive && styles.later]}>
      {title}
    </CustomText>
    <CustomText type="P2_BOLD" style={!isActive && styles.later}>
      {body}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  card: {borderRadius: 16, overflow: 'hidden'},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12},
  filling: {flex: 1},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: ROW, paddingHorizontal: 16},
  later: {opacity: 0.6},
  connector: {
    position: 'absolute',
    top: (ROW + MARK) / 2,
    start: 15 + MARK / 2,
    width: 2,
    height: ROW - MARK,
  },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 16,
    backgroundColor: colors.background,
  },
});
