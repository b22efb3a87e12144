import {semanticSize, semanticSpacing, typography} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {formatReviewDate, type VendorReview} from '@/store/vendorReviews/reviewMapping';

import {StarRating} from './StarRating';
import {useDs} from './useDs';

type Props = {review: VendorReview; itemsLabel: string; todayLabel: string; yesterdayLabel: string};

export function ReviewCard({review, itemsLabel, todayLabel, yesterdayLabel}: Props) {
  const {c, locale} = useDs();
  const {name, emoji, rating, date, comment, itemsOrdered, tags} = review;
  const caption = [typography.caption.regular[locale], {color: c['text/secondary']}];
  return (
    <View style={[styles.card, {backgroundColor: c['surface/secondary']}]}>
      <View style={styles.row}>
        <View aria-hidden style={[styles.avatar, {backgroundColor: c['surface/tertiary']}]}>
          <CustomText fontSize={semanticSize.icon.m} textAlign="center">
            {emoji}
          </CustomText>
        </View>
        <View style={[styles.lines, styles.reviewer]}>
          <CustomText line={1} color={c['text/base']} style={typography.bodyS.bold[locale]}>
            {name}
          </CustomText>
          <View style={styles.row}>
            <StarRating rating={rating} />
            <CustomText style={[caption, styles.date]}>
              {formatReviewDate(date, {today: todayLabel, yesterday: yesterdayLabel})}
            </CustomText>
          </View>
        </View>
      </View>
      {comment || itemsOrdered ? (
        <View style={styles.lines}>
          {comment ? (
            <CustomText color={c['text/base']} style={typography.bodyS.regular[locale]}>
              {comment}
            </CustomText>
          ) : null}
          {itemsOrdered ? (
            <CustomText style={caption}>{`${itemsLabel}: ${itemsOrdered}`}</CustomText>
          ) : null}
        </View>
      ) : null}
      {tags?.length ? (
        <View style={styles.tags}>
          {tags.map(({label, backgroundColor}, index) => (
            <View key={index} style={[styles.tag, {backgroundColor}]}>
              <CustomText color={c['text/base-constant']} style={typography.caption.medium[locale]}>
                {label}
              </CustomText>
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const {component} = semanticSpacing;
const AVATAR = semanticSize.component.m;
const styles = StyleSheet.create({
  card: {gap: component.s, padding: component.m, borderRadius: 20},
  row: {flexDirection: 'row', alignItems: 'center', gap: component.xs},
  avatar: {width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, justifyContent: 'center'},
  lines: {gap: component['2xs']},
  reviewer: {flex: 1},
  // Its month is English in every language.
  date: {writingDirection: 'ltr'},
  tags: {flexDirection: 'row', flexWrap: 'wrap', gap: component['2xs']},
  tag: {paddingHorizontal: component.xs, paddingVertical: component['2xs'], borderRadius: 100},
});
