import {Keyboard, Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {FilledInput} from '@/components/form/FilledInput';
import {SectionCard} from '@/components/SectionCard';
import {BLACK, colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {RatingQuestion} from '@/records/rating';

type Props = {
  question?: RatingQuestion;
  answers: number[];
  comment: string;
  onAnswer: (answer_id: number) => void;
  onComment: (comment: string) => void;
};

/** What follows a star: a comment and the star's question. It knows no store and no request. */
export function FollowUp({question, answers, comment, ...on}: Props) {
  const text = useText();
  const commentTitle = text('write_your_feedback', 'Write your feedback');
  return (
    <>
      <SectionCard rowGap={12}>
        <CustomText type="H4" color={BLACK}>
          {commentTitle}
        </CustomText>
        <FilledInput
          aria-label={commentTitle}
          placeholder={text('comment_label', 'Any additional comment')}
          value={comment}
          returnKeyType="done"
          onChangeText={on.onComment}
          onSubmitEditing={Keyboard.dismiss}
        />
      </SectionCard>
      {question && (question.question !== '' || question.answers.length > 0) && (
        <SectionCard rowGap={12}>
          <CustomText type="H4" color={BLACK}>
            {question.question}
          </CustomText>
          <View style={styles.chips}>
            {question.answers.map(({answer_id, answer}) => {
              const isChosen = answers.includes(answer_id);
              return (
                <Pressable
                  key={answer_id}
                  accessibilityRole="checkbox"
                  aria-checked={isChosen}
                  onPress={() => {
                    haptic('impactLight');
                    on.onAnswer(answer_id);
                  }}
                  style={[styles.chip, isChosen && styles.chosen]}>
                  <CustomText
                    type="P2_MEDIUM"
                    textAlign="center"
                    color={isChosen ? colors.white : colors.TextSelected}>
                    {answer}
                  </CustomText>
                </Pressable>
              );
            })}
          </View>
        </SectionCard>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  chip: {
    maxWidth: '100%',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: colors.background,
  },
  chosen: {backgroundColor: BLACK},
});
