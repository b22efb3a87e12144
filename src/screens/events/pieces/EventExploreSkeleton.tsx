import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {Header} from '@/components/headers/Header';
import {colors} from '@/constants/palette';
import {hp, normalize, wp} from '@/utils/sizing';

import {BANNER_HEIGHT} from './Headerbanner';

const BUTTON = wp(40);
const row = (count: number, width: number, height: number, radius?: number) => (
  <View style={styles.row}>
    {Array.from({length: count}, (_, index) => (
      <Bone key={index} width={width} height={height} radius={radius} />
    ))}
  </View>
);

/** Stands in for a page that begins with a banner, so that nothing jumps when it comes. */
export const EventExploreSkeleton = ({title}: {title: string}) => (
  <View style={styles.page}>
    <Bone width="100%" height={BANNER_HEIGHT} radius={0} />
    <View style={styles.sheet}>
      <View style={styles.box}>
        <Bone width="100%" height={hp(44)} />
        {row(4, wp(64), wp(64))}
      </View>
      <View style={styles.box}>
        {row(3, wp(98), hp(140), normalize(16))}
        {row(3, wp(98), hp(140), normalize(16))}
      </View>
    </View>
    <Header titleName={title} isSolid={false}>
      {row(2, BUTTON, BUTTON)}
    </Header>
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden', backgroundColor: colors.background},
  sheet: {
    flex: 1,
    gap: hp(12),
    marginTop: -hp(24),
    padding: wp(16),
    borderTopStartRadius: wp(24),
    borderTopEndRadius: wp(24),
    backgroundColor: colors.background,
  },
  box: {
    gap: hp(16),
    padding: wp(12),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: wp(8)},
});
