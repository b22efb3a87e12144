import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {List} from '@/components/List';
import {WHITE} from '@/constants/palette';
import type {DrawCouponParams} from '@/navigation/params';
import {wp} from '@/utils/sizing';

import {DrawRow} from './DrawSections';

type Props = {route: {params?: DrawCouponParams['WinnersListModal']}};

export default function WinnersListModal({route}: Props) {
  const insets = useSafeAreaInsets();
  const {title, winners = []} = route.params?.winners ?? {};
  return (
    <View style={styles.page}>
      <TopNavbarV3 left="go_back" disableShadow title={title} />
      <List
        data={winners}
        keyExtractor={(_, index) => String(index)}
        renderItem={({item, index}) => (
          <DrawRow title={item.title} subtitle={item.subtitle} hasLine={index > 0} />
        )}
        contentContainerStyle={{paddingHorizontal: wp(16), paddingBottom: insets.bottom}}
      />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: WHITE}});
