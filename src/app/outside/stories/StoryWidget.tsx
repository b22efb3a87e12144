import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import type {StoryPage} from '@/records/outside';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = {
  widget: NonNullable<StoryPage['widget']>;
  /** Of the story's text and ground. */
  ink: string;
  ground: string;
  picked?: number;
  onPick: (index: number) => void;
};

/** A question in a story. One answer counts. */
export function StoryWidget({widget, ink, ground, picked, onPick}: Props) {
  return (
    <View style={styles.widget}>
      <CustomText type="P2_MEDIUM" color={ink} style={styles.question}>
        {widget.question}
      </CustomText>
      {widget.options.map((option, index) => {
        const isPicked = index === picked;
        return (
          <Pressable
            key={option}
            accessibilityRole="radio"
            aria-checked={isPicked}
            aria-disabled={picked !== undefined}
            disabled={picked !== undefined}
            onPress={() => onPick(index)}
            style={({pressed}) => [
              styles.option,
              {borderColor: ink, backgroundColor: isPicked ? ink : 'transparent'},
              (pressed || (picked !== undefined && !isPicked)) && styles.faded,
            ]}>
            <CustomText type="P1_BOLD" color={isPicked ? ground : ink}>
              {option}
            </CustomText>
            {isPicked ? <Icon name="ri-check-line" size={20} color={ground} /> : null}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  widget: {gap: hp(8)},
  question: {opacity: 0.8},
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: hp(52),
    paddingHorizontal: wp(20),
    borderWidth: 1.5,
    borderRadius: normalize(18),
  },
  faded: {opacity: 0.5},
});
