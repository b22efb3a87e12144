import {Pressable, StyleSheet} from 'react-native';

import type {RatingQuestion} from '@/records/rating';

import {RatingStars} from './RatingStars';

export type OrderRatingProps = {
  /** Without questions there is nothing to rate. */
  feedbacks?: RatingQuestion[] | null;
  /** -1 until a star is pressed. */
  ratingIndex: number;
  handleOnStarPress?: (index: number) => void;
  /** Takes every press, those on the stars too. */
  onViewPress?: () => void;
};

export function OrderRating(props: OrderRatingProps) {
  const {feedbacks, ratingIndex, handleOnStarPress, onViewPress} = props;
  return feedbacks ? (
    <Pressable accessible={false} tabIndex={-1} onPress={onViewPress} style={styles.area}>
      <RatingStars selectedValue={ratingIndex + 1} onPress={onViewPress ?? handleOnStarPress} />
    </Pressable>
  ) : null;
}

const styles = StyleSheet.create({area: {width: '100%', paddingVertical: 8}});
