import {shownText} from './common';
import {id, list, needed, number, orElse, type Read, record, text} from './shape';

/** What is asked after one star. */
const ratingQuestion = record({
  question_id: id,
  question: shownText,
  rating: number,
  answers: orElse(list(record({answer_id: needed(id), answer: shownText})), []),
});
export type RatingQuestion = Read<typeof ratingQuestion>;

/** Questions meet their stars by position, so one that cannot be read keeps its place. */
export const ratingQuestions = list(orElse(ratingQuestion, {question: '', answers: []}));

export const ratingFeedback = record({order: ratingQuestions, rider: ratingQuestions});
export type RatingFeedback = Read<typeof ratingFeedback>;

/** The order that a rating is about; picture and name are its vendor's. */
export const ratedOrder = record({order_id: needed(number), image: text, title: shownText});
export type RatedOrder = Read<typeof ratedOrder>;
