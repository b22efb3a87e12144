import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import type {PearlFaq} from '@/records/pearls';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {wp} from '@/utils/sizing';

type Props = {item: PearlFaq; isExpanded: boolean; isLast: boolean; onToggle: () => void};

export function FAQRow({item, isExpanded, isLast, onToggle}: Props) {
  return (
    <View style={!isLast && styles.divided}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isExpanded}
        activeOpacity={0.7}
        onPress={onToggle}
        style={styles.row}>
        <CustomText
          type="P1_MEDIUM"
          fontSize={wp(16)}
          lineHeight={wp(20)}
          color={pearlsTheme.text}
          style={styles.question}>
          {item.question}
        </CustomText>
        <View style={isExpanded && styles.turned}>
          <PearlsIcons.ChevronDown
            width={wp(16)}
            height={wp(16)}
            color={pearlsTheme.text_tertiary}
          />
        </View>
      </TouchableOpacity>
      {isExpanded && (
        <CustomText
          fontSize={wp(14)}
          lineHeight={wp(20)}
          color={pearlsTheme.text_tertiary}
          style={styles.answer}>
          {item.answer}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  divided: {borderBottomWidth: StyleSheet.hairlineWidth, borderColor: '#E3E5EC'},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), paddingVertical: wp(16)},
  question: {flex: 1},
  turned: {transform: [{rotate: '180deg'}]},
  answer: {paddingBottom: wp(16)},
});
