import {semanticSize, semanticSpacing, Star, typography} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {formatRating} from '@/i18n/measures';
import {type RatingBreakdown, STAR_VALUES} from '@/store/vendorReviews/reviewMapping';

import {STAR_ROW} from './StarRating';
import {useDs} from './useDs';

type Props = {
  average: number;
  count: number;
  reviewCount: number;
  breakdown: RatingBreakdown;
  ratingsLabel: string;
  reviewsLabel: string;
};

const STAR = semanticSize.icon.xs;

/** The average, and how many customers gave each number of stars. */
export function RatingSummary(props: Props) {
  const {average, count, reviewCount, breakdown, ratingsLabel, reviewsLabel} = props;
  const {c, locale} = useDs();
  const caption = [typography.caption.regular[locale], {color: c['text/secondary']}];
  return (
    <View style={styles.summary}>
      <View style={styles.average}>
        <CustomText color={c['text/base']} style={[typography.title.page[locale], styles.figure]}>
          {formatRating(average, {isShort: true})}
        </CustomText>
        <CustomText style={caption}>
          {`${count}\u00A0${ratingsLabel}, ${reviewCount}\u00A0${reviewsLabel}`}
        </CustomText>
      </View>
      <View style={styles.rows}>
        {STAR_VALUES.map(stars => (
          <View
            key={stars}
            accessible
            accessibilityLabel={`${stars}/5: ${breakdown[stars]}`}
            style={styles.row}>
            <View style={styles.stars}>
              {Array.from({length: stars}, (_, index) => (
                <Star key={index} size={STAR} color={c['icon/base']} />
              ))}
            </View>
            <View style={[styles.track, {backgroundColor: c['surface/tertiary']}]}>
              <View
                style={[
                  styles.fill,
                  {
                    width: `${Math.min(100, (100 * breakdown[stars]) / Math.max(count, 1))}%`,
                    backgroundColor: c['icon/base'],
                  },
                ]}
              />
            </View>
            <CustomText textAlign="center" style={[caption, styles.count]}>
              {breakdown[stars]}
            </CustomText>
          </View>
        ))}
      </View>
    </View>
  );
}

const {component} = semanticSpacing;
const styles = StyleSheet.create({
  summary: {flexDirection: 'row', alignItems: 'center', gap: component.m},
  average: {maxWidth: 104},
  figure: {fontSize: 44, lineHeight: 52},
  rows: {flex: 1, gap: component['3xs']},
  row: {flexDirection: 'row', alignItems: 'center', gap: component.xs},
  stars: {...STAR_ROW, width: 5 * STAR},
  track: {flex: 1, height: 4, borderRadius: 2, overflow: 'hidden'},
  fill: {height: 4, borderRadius: 2},
  count: {width: 32},
});
