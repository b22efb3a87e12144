import {ButtonSecondary, semanticSpacing} from '@brevant/design-system';
import {useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';
import type {VendorReviewSummary} from '@/records/vendorReviews';
import AnalyticService from '@/services/analytics/AnalyticService';
import {mapDistributionToBreakdown} from '@/store/vendorReviews/reviewMapping';

import {RatingSummary} from './RatingSummary';
import {useDs} from './useDs';

type Props = {vendor: Partial<Vendor>; summary: VendorReviewSummary; onClosePopup?: () => void};

export function VendorReviewsPreview({vendor, summary, onClosePopup}: Props) {
  const text = useText();
  const go = useGo();
  const {arabic} = useDs();
  const {isMovaroAI}: {isMovaroAI?: boolean} = useRoute().params ?? {};

  function openReviews() {
    haptic('impactLight');
    AnalyticService.recordEvent('view_all_reviews', null, {
      'Screen Name': 'Vendor Info',
      'Vendor Name': vendor.name_english,
      'Vendor ID': vendor.id ?? vendor.vendor_id,
      'Vendor Location': vendor.location_name,
    });
    go('Common', 'VendorReviews', {vendor, ...(isMovaroAI && {isMovaroAI})});
    onClosePopup?.();
  }

  return (
    <View style={styles.block}>
      <RatingSummary
        average={summary.average_rating ?? 0}
        count={summary.ratings_count ?? 0}
        reviewCount={summary.reviews_count ?? 0}
        breakdown={mapDistributionToBreakdown(summary.distribution)}
        ratingsLabel={text('ratings', 'ratings')}
        reviewsLabel={text('reviews', 'reviews')}
      />
      <ButtonSecondary
        fullWidth
        size="md"
        arabic={arabic}
        label={text('view_all', 'View all')}
        onPress={openReviews}
      />
    </View>
  );
}

const styles = StyleSheet.create({block: {gap: semanticSpacing.component.m}});
