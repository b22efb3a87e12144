import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import type {Boat} from '@/records/boat';
import {hp, wp} from '@/utils/sizing';

const arrowOf = (isOpen: boolean) => (isOpen ? 'arrow-up-s-line' : 'arrow-down-s-line');

/** Questions that open one by one. They stay open while the whole block is closed. */
export function Faq({faqData, title}: {faqData: Boat['faq']; title: string}) {
  const [isOpen, setOpen] = useState(false);
  const [opened, setOpened] = useState<number[]>([]);
  const toggle = (place: number) => {
    haptic('impactLight');
    setOpened(before =>
      before.includes(place) ? before.filter(one => one !== place) : [...before, place],
    );
  };
  return (
    <Card>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => {
          haptic('impactLight');
          setOpen(!isOpen);
        }}
        style={styles.row}>
        <CustomText type="H4" style={styles.title}>
          {title}
        </CustomText>
        <Icon name={arrowOf(isOpen)} size={wp(20)} />
      </Pressable>
      {isOpen &&
        faqData.map((question, place) => (
          <View key={question.title} style={styles.question}>
            <Pressable
              accessibilityRole="button"
              aria-expanded={opened.includes(place)}
              onPress={() => toggle(place)}
              style={styles.row}>
              <CustomText type="P2_BOLD" style={styles.words}>
                {question.title}
              </CustomText>
              <View style={styles.circle}>
                <Icon name={arrowOf(opened.includes(place))} size={wp(16)} />
              </View>
            </Pressable>
            {opened.includes(place) && (
              <CustomText type="P2" color={colors.TextUnselected}>
                {question.content}
              </CustomText>
            )}
          </View>
        ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {flex: 1},
  question: {
    gap: hp(6),
    paddingBottom: hp(12),
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  words: {maxWidth: '80%'},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(28),
    height: wp(28),
    borderRadius: wp(14),
    backgroundColor: colors.background,
  },
});
