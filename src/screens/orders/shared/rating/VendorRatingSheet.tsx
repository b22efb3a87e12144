import {StyleSheet, View} from 'react-native';

import {CloseButton} from '@/components/buttons/CloseButton';
import {BLACK, colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectHomeRating} from '@/store/rating/homeRatingSlice';
import {dismissRating, pressOrderStar} from '@/store/rating/ratingSteps';

import {BottomCard} from './BottomCard';
import {ratingSheetStyles} from './ratingSheetStyles';
import {ReviewPopUp} from './ReviewPopUp';
import {StarView} from './StarView';

type Props = {
  /** An empty list hides the vendor's picture. */
  orderAgainList?: readonly unknown[];
};

/** The first step of a rating: the order. */
export function VendorRatingSheet({orderAgainList}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {vendorDetails, orderFeedback, platformRating} = useAppSelector(selectHomeRating);
  const ratingIndex = platformRating - 1;
  const hasStar = platformRating > 0;
  const close = () => dispatch(dismissRating());
  return (
    <View>
      {hasStar && <CloseButton onPress={close} style={ratingSheetStyles.backButton} />}
      <StarView
        image={orderAgainList?.length === 0 ? undefined : vendorDetails?.image}
        title={text('how_was_your_order', 'How was your order?')}
        subtitle={vendorDetails?.title}
        feedbacks={orderFeedback}
        ratingIndex={ratingIndex}
        handleOnStarPress={index => dispatch(pressOrderStar(index))}
      />
      {hasStar && vendorDetails ? (
        <ReviewPopUp feedbacks={orderFeedback} ratingIndex={ratingIndex} />
      ) : (
        <BottomCard text={text('skip', 'Skip')} onPress={close} style={styles.skip} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({skip: {backgroundColor: colors.background, color: BLACK}});
