import {Keyboard} from 'react-native';

import {ChipRow} from '@/components/chips/ChipRow';
import {FilterChip} from '@/components/chips/FilterChip';
import {CustomText} from '@/components/CustomText';
import {FilledInput} from '@/components/form/FilledInput';
import {SectionCard} from '@/components/SectionCard';
import {BLACK} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {RatingQuestion} from '@/records/rating';
import type {Id} from '@/records/shape';

type Props = {
  question?: RatingQuestion;
  answers: Id[];
  comment: string;
  onAnswer: (answer_id: Id) => void;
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
          <ChipRow wraps>
            {question.answers.map(({answer_id, answer}) => (
              <FilterChip
                key={answer_id}
                isQuiet
                accessibilityRole="checkbox"
                label={answer}
                isSelected={answers.includes(answer_id)}
                selectedColor={BLACK}
                onPress={() => {
                  haptic('impactLight');
                  on.onAnswer(answer_id);
                }}
              />
            ))}
          </ChipRow>
        </SectionCard>
      )}
    </>
  );
}
