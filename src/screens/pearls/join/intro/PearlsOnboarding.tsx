import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import type {PearlParams} from '@/navigation/verticalParams';
import {useJoinClub} from '@/screens/pearls/join/useJoinClub';
import {useViewEvent} from '@/screens/pearls/join/useViewEvent';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {useAppDispatch} from '@/store/hooks';
import {pearlsInterestsList} from '@/store/pearls/clubRequests';

import {JoinPearlClubCard} from './JoinPearlClubCard';

/** Presents the club and joins it with one tap. Nothing waits for its texts. */
export default function PearlsOnboarding() {
  const dispatch = useAppDispatch();
  const {params} = useRoute<RouteProp<PearlParams, 'PEARL_onboarding'>>();
  const {join, isJoining} = useJoinClub();
  useViewEvent('loyalty_onboarding_viewed', params?.source ?? 'other');
  useEffect(() => {
    void dispatch(pearlsInterestsList());
  }, [dispatch]);

  const handleJoin = () => join({clickEvent: 'loyalty_onboarding_join_click'});

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      style={styles.page}
      contentContainerStyle={styles.content}>
      <FocusedStatusBar barStyle="light-content" />
      <JoinPearlClubCard isJoining={isJoining} onJoin={handleJoin} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: pearlsTheme.text},
  content: {flexGrow: 1},
});
