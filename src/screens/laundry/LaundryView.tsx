import {type RouteProp, useIsFocused, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardBones, LoadFailure, Waiting} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {StateBlock} from '@/components/StateBlock';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {KeyConstants, SERVICE_HOSTS} from '@/constants/buildSettings';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {WebPage} from '@/device/webPage';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';

import {LogPanel} from './LogPanel';
import {type LaundryViewParams, partnerData} from './partnerData';
import {CONSOLE_TO_APP, useLaundryLog} from './useLaundryLog';

const {IS_DEV_MODE} = KeyConstants;

/**
 * The partner's web application. It learns who comes, where to and what to show; what it says in
 * return is only for the log of developers.
 */
export default function LaundryView() {
  const text = useText();
  const {params = {}} = useRoute<RouteProp<Record<string, LaundryViewParams | undefined>>>();
  const customer = useAppSelector(state => state.auth.userData);
  const covered = useTabBarSpace();
  const isFocused = useIsFocused();
  const log = useLaundryLog();
  const [load, setLoad] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);

  const {name, address, bookingUID} = params;
  const titles = {
    home: text('laundry_title', 'Laundry'),
    bookings: text('navbar_hotel_booking', 'Bookings'),
  };
  // What was booked on the other tab is on the list when the customer comes back to it.
  const isWanted = isFocused || name === 'home' || Boolean(bookingUID);
  const greet = () => {
    const told = partnerData({...params, userData: params.userData ?? customer});
    log.addGreeting(told);
    return told;
  };
  if (!isWanted && load !== 'loading') {
    setLoad('loading');
  }
  function retry() {
    setLoad('loading');
    setAttempt(attempt + 1);
  }

  return (
    <Page
      isWhite
      title={bookingUID ? text('laundry_booking', 'Your booking') : titles[name ?? 'bookings']}>
      {SERVICE_HOSTS.laundry ? (
        <View style={[styles.fill, {marginBottom: covered}]}>
          <View style={styles.page}>
            {isWanted && (
              <WebPage
                // Another address is another visit.
                key={JSON.stringify([attempt, address, bookingUID])}
                source={{uri: `${SERVICE_HOSTS.laundry}?lang=${isRTL() ? 'ar' : 'en'}`}}
                greeting={greet}
                script={IS_DEV_MODE ? CONSOLE_TO_APP : undefined}
                onMessage={log.hear}
                onLoad={() => setLoad(last => (last === 'failed' ? last : 'ready'))}
                onFail={() => setLoad('failed')}
              />
            )}
            {load !== 'ready' && (
              <View style={styles.waiting}>
                {load === 'failed' ? (
                  <LoadFailure message="" onRetry={retry} />
                ) : (
                  <Waiting key={attempt} onRetry={retry}>
                    <CardBones />
                  </Waiting>
                )}
              </View>
            )}
          </View>
          {IS_DEV_MODE && <LogPanel entries={log.entries} />}
        </View>
      ) : (
        <StateBlock
          icon="time-line"
          title={text('laundry_closed', 'Laundry is taking a break')}
          message={text('laundry_closed_text', 'Please look in again later.')}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  page: {flex: 3},
  waiting: {...StyleSheet.absoluteFill, backgroundColor: colors.background},
});
