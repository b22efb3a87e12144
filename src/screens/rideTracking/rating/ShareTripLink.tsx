import {StyleSheet} from 'react-native';

import {OptionRow} from '@/components/OptionRow';
import {SectionCard} from '@/components/SectionCard';
import {share} from '@/device/links';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {replyText} from '@/services/api/replyText';
import {useAppSelector} from '@/store/hooks';
import {selectTrip} from '@/store/rideTracking/rideTrackingSlice';

/** Lets others follow the trip. */
export function ShareTripLink() {
  const text = useText();
  const url = useAppSelector(state => selectTrip(state)?.trackingUrl);
  const shareTrip = () => {
    if (url) {
      AnalyticService.recordEvent('go_share_trip', null, {url, screen_name: 'ride_tracking'});
      share(url).catch((error: unknown) => console.log('Error sharing', replyText(error, '')));
    }
  };
  return (
    <SectionCard noVerticalMargin style={styles.card}>
      <OptionRow
        isAction
        icon="ri-upload-line"
        title={text('share_tip_link', 'Share the trip link')}
        onPress={shareTrip}
      />
    </SectionCard>
  );
}

const styles = StyleSheet.create({card: {paddingVertical: 10}});
