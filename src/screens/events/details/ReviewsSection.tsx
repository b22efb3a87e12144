import {Sideways} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {Card, CARD_PADDING} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {ExpandableText} from '@/components/ExpandableText';
import {Rating} from '@/components/form/Rating';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatRating} from '@/i18n/measures';
import {formatNumber} from '@/i18n/money';
import type {EventReviews} from '@/records/event';
import {hp, normalize, wp} from '@/utils/sizing';

const STARS = [5, 4, 3, 2, 1];

/** What visitors said: the average, how it comes about, and their words. */
export function ReviewsSection({reviews}: {reviews: EventReviews}) {
  const text = useText();
  const {averageRating, totalRatings, ratingsBreakdown, comments} = reviews;
  const shareOf = (stars: number) =>
    totalRatings > 0 ? ((ratingsBreakdown[stars] ?? 0) / totalRatings) * 100 : 0;
  return (
    <Card title={text('event_reviews', 'Reviews')}>
      <View style={styles.overview}>
        <View style={styles.average}>
          <CustomText type="H1">{formatRating(averageRating)} ★</CustomText>
          <CustomText type="P3" color={colors.TextUnselected}>
            {formatNumber(totalRatings)} {text('ratings', 'Ratings')}
          </CustomText>
        </View>
        <View style={styles.bars}>
          {STARS.map(stars => (
            <View key={stars} style={styles.barRow}>
              <CustomText type="P3" color={colors.TextUnselected}>
                ★ {stars}
              </CustomText>
              <View style={styles.bar}>
                <View style={[styles.part, {width: `${shareOf(stars)}%`}]} />
              </View>
            </View>
          ))}
        </View>
      </View>
      <Sideways style={styles.strip} contentContainerStyle={styles.comments}>
        {comments.map((comment, index) => (
          <CommentCard key={index} comment={comment} />
        ))}
      </Sideways>
    </Card>
  );
}

function CommentCard({comment}: {comment: EventReviews['comments'][number]}) {
  const text = useText();
  return (
    <View style={styles.comment}>
      <View style={styles.words}>
        <ExpandableText enableShowMore line={4} moreLabel={text('read_more', 'Read more')}>
          {comment.text}
        </ExpandableText>
      </View>
      <Rating value={Math.round(comment.rating)} size={wp(14)} />
      <View style={styles.footer}>
        <CustomText type="P3_BOLD">{comment.user} ****</CustomText>
        <CustomText type="P3" color={colors.TextUnselected}>
          {comment.daysAgo}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  overview: {flexDirection: 'row', alignItems: 'center', gap: wp(16)},
  average: {gap: hp(2)},
  bars: {flex: 1, gap: hp(4)},
  barRow: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  bar: {flex: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.border},
  part: {height: '100%', borderRadius: 3, backgroundColor: '#FFBA52'},
  strip: {marginHorizontal: -CARD_PADDING},
  comments: {gap: 12, paddingHorizontal: CARD_PADDING},
  comment: {
    width: wp(264),
    gap: hp(8),
    padding: wp(12),
    borderRadius: normalize(16),
    backgroundColor: colors.background,
  },
  words: {flexGrow: 1},
  footer: {flexDirection: 'row', justifyContent: 'space-between'},
});
