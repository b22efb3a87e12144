import {StyleSheet, View} from 'react-native';
import Animated, {SlideInDown} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PageFooter} from '@/components/PageFooter';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, wp} from '@/utils/sizing';

import {PromptWords} from './PromptWords';

type Props = {visible: boolean; onGoToSearch?: () => void};

/** Nobody flies this way on this day. The bar above stays in reach. */
export function NoFlightsFoundModal({visible, onGoToSearch}: Props) {
  const text = useText();
  return visible ? (
    <View style={styles.page}>
      <Animated.View entering={SlideInDown.duration(300)} style={[styles.panel, shadows.footer]}>
        <View style={styles.handle} />
        <PromptWords
          drawing="none"
          title={text('flights_no_flight_found', 'No flight found')}
          message={text(
            'flights_try_different_city_airport_country',
            'Try searching for a different city, airport, or country',
          )}
        />
        <PageFooter isFlat>
          <ButtonV2
            onPress={() => {
              AnalyticService.recordEvent('flights_no_flights_go_to_search_clicked', null, {
                'Screen Name': 'No Flights Found',
                component: 'go_to_search_button',
              });
              onGoToSearch?.();
            }}>
            {text('flights_go_to_search_page', 'Go to Search page')}
          </ButtonV2>
        </PageFooter>
      </Animated.View>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'flex-end', overflow: 'hidden'},
  panel: {
    borderTopStartRadius: wp(32),
    borderTopEndRadius: wp(32),
    backgroundColor: colors.white,
  },
  handle: {
    alignSelf: 'center',
    width: wp(40),
    height: 4,
    marginTop: hp(8),
    borderRadius: 2,
    backgroundColor: 'rgba(0, 0, 0, 0.16)',
  },
});
