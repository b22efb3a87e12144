import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

type Props = {
  imageSource?: string;
  title: string;
  slot_title?: string;
  location?: string;
  date?: string;
};

/** What the tickets are for, on every page of their purchase. */
export function EventDetailsCard({imageSource, title, slot_title, location, date}: Props) {
  const facts = [
    {icon: 'map-pin-line', words: location},
    {icon: 'calendar-line', words: date},
  ];
  return (
    <Card>
      <View style={styles.row}>
        <Picture source={imageSource?.trim()} style={styles.picture} />
        <View style={styles.texts}>
          <CustomText type="P1_MEDIUM" line={2}>
            {title}
          </CustomText>
          {slot_title ? (
            <CustomText type="P2" line={2} color={colors.TextUnselected}>
              {slot_title}
            </CustomText>
          ) : null}
          {facts.map(({icon, words}) =>
            words ? (
              <View key={icon} style={styles.fact}>
                <Icon name={icon} size={wp(14)} color={colors.TextUnselected} />
                <CustomText type="P3" line={1} color={colors.TextUnselected}>
                  {words}
                </CustomText>
              </View>
            ) : null,
          )}
        </View>
      </View>
    </Card>
  );
}

const WARNING = {icon: 'alert-line', color: colors.black, backgroundColor: colors.background};
const CONDITION = {icon: 'information-line', color: '#E67E22', backgroundColor: '#FFF3E8'};

type AlertProps = {message?: string; isCondition?: boolean};

/** A warning in its own strip, or what has to be bought as well. */
export function TicketAvailabilityAlert({message, isCondition = false}: AlertProps) {
  const {icon, color, backgroundColor} = isCondition ? CONDITION : WARNING;
  return message ? (
    <View style={[styles.alert, {backgroundColor}]}>
      <Icon name={icon} size={wp(16)} color={color} />
      <CustomText type="P3" color={color} style={styles.texts}>
        {message}
      </CustomText>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: wp(12)},
  picture: {
    width: wp(64),
    height: wp(64),
    borderRadius: 12,
    backgroundColor: colors.border,
  },
  texts: {flex: 1, gap: hp(2)},
  fact: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
  alert: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(6),
    padding: wp(8),
    borderRadius: 12,
  },
});
