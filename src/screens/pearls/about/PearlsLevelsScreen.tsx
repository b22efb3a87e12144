import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useText} from '@/hooks/useText';
import {CentredSpinner} from '@/screens/pearls/look/CentredSpinner';
import {ClubBar} from '@/screens/pearls/look/ClubBar';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsLandingLoading, selectPearlsLevels} from '@/store/pearls/pearlsSelectors';
import {wp} from '@/utils/sizing';

import {LEVEL_GAP, LevelRow} from './LevelRow';

/** The tiers of the club on a timeline. */
export default function PearlsLevelsScreen() {
  const text = useText();
  const insets = useSafeAreaInsets();
  const levels = useAppSelector(selectPearlsLevels);
  const isLoading = useAppSelector(selectPearlsLandingLoading);
  const tiers = levels?.tiers ?? [];
  useEffect(() => {
    AnalyticService.recordEvent('loyalty_levels_viewed');
  }, []);
  return (
    <View style={styles.page}>
      <ClubBar title={levels?.title || text('levels_and_benefits', 'Levels & Benefits')} />
      {isLoading && tiers.length === 0 ? (
        <CentredSpinner />
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.timeline, {paddingBottom: insets.bottom + wp(32)}]}>
          {tiers.map((tier, place) => (
            <LevelRow
              key={`${tier.level}_${place}`}
              item={tier}
              isFirst={place === 0}
              isLast={place === tiers.length - 1}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, gap: wp(8), backgroundColor: pearlsTheme.surface},
  timeline: {gap: LEVEL_GAP, padding: wp(16)},
});
