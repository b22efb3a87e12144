import {useState} from 'react';

import {Sheet} from '@/components/Sheet';
import type {ServiceType} from '@/constants/enumerations';
import {colors} from '@/constants/palette';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {RatingQuestion} from '@/records/rating';
import type {Id} from '@/records/shape';
import {BottomCard} from '@/screens/orders/shared/rating/BottomCard';
import {FollowUp} from '@/screens/orders/shared/rating/FollowUp';
import {StarView} from '@/screens/orders/shared/rating/StarView';
import {unlessIt} from '@/services/api/errors';
import {trackServiceOrder} from '@/store/errands/errandRequests';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {feedbackAction} from '@/store/orders/trackRequests';

type Props = {
  showPopup: boolean;
  setShowPopup: (isShown: boolean) => void;
  /** One for each star. */
  feedbacks?: RatingQuestion[];
  ratingIndex: number;
  /** Another star changes the question in place. */
  handleOnStarPress: (index: number) => void;
  order_id: Id;
  type?: ServiceType;
  onAnswered: () => void;
};

/** Asks what belongs to the chosen star, and sends the rating. */
export function OederRatingPopUp(props: Props) {
  const {showPopup, setShowPopup, feedbacks, ratingIndex, handleOnStarPress, order_id, type} =
    props;
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {send, isBusy} = useSend();
  const [comment, setComment] = useState('');
  const [said, setSaid] = useState({star: -1, answers: [] as Id[]});
  // Answers belong to the question of their star.
  const answers = said.star === ratingIndex ? said.answers : [];
  const question = feedbacks?.[ratingIndex];
  const title = text('how_was_your_order', 'How was your order?');

  const toggle = (id: Id) =>
    setSaid({
      star: ratingIndex,
      answers: answers.includes(id) ? answers.filter(one => one !== id) : [...answers, id],
    });

  /** Only the answer was lost: the errand offers its stars no more. */
  const isRatedAnyway = () =>
    dispatch(trackServiceOrder({order_id: Number(order_id), type, location_id: undefined}))
      .unwrap()
      .then(({data}) => !data.rateTheOrder);

  function handleOnSubmitPressed() {
    if (isBusy) {
      return;
    }
    const rating = {
      order_id,
      rating: question?.rating ?? ratingIndex + 1,
      comment,
      question_id: question?.question_id,
      answers,
      language_id: readState().app.languageId,
    };
    void send({
      request: () =>
        dispatch(feedbackAction(rating))
          .unwrap()
          .catch(unlessIt(isRatedAnyway))
          .finally(props.onAnswered),
      onDone: reply =>
        notice(reply?.message_en || text('rating_submitted', 'Review has been submitted')),
    });
    setShowPopup(false);
  }

  return (
    <Sheet
      isOpen={showPopup && Boolean(feedbacks)}
      onClose={() => setShowPopup(false)}
      label={title}
      handle="over"
      backgroundColor={colors.background}
      footer={
        <BottomCard
          text={text('feedback_label', 'Send a feedback')}
          isLoading={isBusy}
          onPress={handleOnSubmitPressed}
        />
      }>
      <StarView
        title={title}
        feedbacks={feedbacks}
        ratingIndex={ratingIndex}
        handleOnStarPress={handleOnStarPress}
      />
      <FollowUp
        question={question}
        answers={answers}
        comment={comment}
        onAnswer={toggle}
        onComment={setComment}
      />
    </Sheet>
  );
}
