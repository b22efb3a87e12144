import {createContext, use, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {CelebrateContext} from '@/screens/assistant/look/ConfettiParticles';
import {FeedbackButton} from '@/screens/assistant/look/FeedbackButton';
import {useAppDispatch} from '@/store/hooks';
import {sendFeedbackAction} from '@/store/movaroAI/chatRequests';
import {wp} from '@/utils/sizing';

import {shouldUseRTL} from './answerDirection';

type Rating = 'like' | 'dislike';
type Ratings = {
  session_id?: string;
  ratingOf: (answer: number) => Rating | undefined;
  rate: (answer: number, rating?: Rating) => void;
  /** It has not arrived. Another one, given meanwhile, stays. */
  withdraw: (answer: number, rating: Rating) => void;
};

/** Rows leave the list when they are out of sight, and their ratings stay. */
export const RatingsContext = createContext<Ratings>({
  ratingOf: () => undefined,
  rate: () => {},
  withdraw: () => {},
});

export function useRatings(session_id?: string): Ratings {
  const [ratings, setRatings] = useState<Partial<Record<string, Rating>>>({});
  // Each conversation numbers its answers anew.
  const keyOf = (answer: number) => `${session_id}/${answer}`;
  return {
    session_id,
    ratingOf: answer => ratings[keyOf(answer)],
    rate: (answer, rating) => {
      const key = keyOf(answer);
      setRatings(now => ({...now, [key]: rating}));
    },
    withdraw: (answer, rating) => {
      const key = keyOf(answer);
      setRatings(now => (now[key] === rating ? {...now, [key]: undefined} : now));
    },
  };
}

type Props = {answer: number; text: string; onCopy: () => void};

/** Below a finished answer: copy it, or say whether it was good. */
export function AnswerActions({answer, text: message, onCopy}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {session_id, ratingOf, rate, withdraw} = use(RatingsContext);
  const celebrate = use(CelebrateContext);

  const press = (rating: Rating) => (isSelected: boolean) => {
    rate(answer, isSelected ? rating : undefined);
    if (!isSelected || !session_id) {
      return;
    }
    const positive = rating === 'like';
    if (positive) {
      celebrate();
    }
    // Whoever changes their mind does not wait for the first answer.
    dispatch(sendFeedbackAction({session_id, message, positive}))
      .unwrap()
      .catch(() => withdraw(answer, rating));
  };
  return (
    <View style={[styles.row, shouldUseRTL(message) !== isRTL() && styles.turned]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text('movaroAI_copy', 'Copy the answer')}
        hitSlop={8}
        onPress={onCopy}
        style={styles.button}>
        <Icon name="file-copy-line" size={wp(18)} color={colors.TextUnselected} />
      </Pressable>
      {(['like', 'dislike'] as const).map(kind => (
        <FeedbackButton
          key={kind}
          kind={kind}
          isSelected={ratingOf(answer) === kind}
          onPress={press(kind)}
        />
      ))}
    </View>
  );
}

const SIDE = wp(32);
const styles = StyleSheet.create({
  row: {flexDirection: 'row', marginStart: -wp(7)},
  // An answer in the other language reads from the other side.
  turned: {flexDirection: 'row-reverse', marginStart: 0, marginEnd: -wp(7)},
  button: {width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center'},
});
