import type {RouteProp} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {createScreenStack} from '@/components/screenStack';

import {commonScreens} from './commonScreens';
import {HotelCare} from './HotelCare';
import type {RootParams} from './params';

const CommonStack = createScreenStack(commonScreens);

/** The stack of the screens that many features open. */
export default function CommonNavigator({route}: {route: RouteProp<RootParams, 'Common'>}) {
  return (
    <View style={styles.fill}>
      <CommonStack />
      <HotelCare routeKey={route.key} />
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
