import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {useText} from '@/hooks/useText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectFeedbackForm,
  selectTrip,
  setFeedbackForm,
} from '@/store/rideTracking/rideTrackingSlice';

import {tagsFor} from './ratingTags';

/** What stood out, in a word; at most one. */
export function Feedback() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {feedback, rating} = useAppSelector(selectFeedbackForm);
  const ratingTags = useAppSelector(state => selectTrip(state)?.ratingTags);
  return (
    <View style={styles.block}>
      <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
        {ratingTags?.ui?.title || text('what_did_you_like', 'Great! What did you like most?')}
      </CustomText>
      <View style={styles.tags}>
        {tagsFor(rating, ratingTags?.tags).map(({id, displayLabel}) => (
          <ButtonV2
            key={id}
            size="xs"
            variant={id === feedback ? 'dark' : 'secondary'}
            {...chosen(id === feedback)}
            onPress={() =>
              dispatch(setFeedbackForm({name: 'feedback', value: id === feedback ? '' : id}))
            }>
            {displayLabel}
          </ButtonV2>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: 12},
  tags: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
});
