import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import type {UiRow} from '@/records/ride';
import {wp} from '@/utils/sizing';

/** What something is, and how much, in the back end's words. The first row may stand out. */
export const UiRows = ({items, isTotalFirst}: {items: UiRow[]; isTotalFirst?: boolean}) =>
  items.map(({iconUrl, key, value}, index) => {
    const look = {
      type: isTotalFirst && index === 0 ? 'P2_BOLD' : 'P2',
      color: colors.TextSelected,
    } as const;
    return (
      <Fragment key={index}>
        {index === 1 && <View style={styles.line} />}
        <View style={styles.row}>
          {iconUrl ? (
            <View style={styles.icon}>
              <Picture source={iconUrl} resizeMode="contain" style={StyleSheet.absoluteFill} />
            </View>
          ) : null}
          <CustomText {...look} style={styles.key}>
            {key}
          </CustomText>
          <CustomText {...look} textAlign="right">
            {value}
          </CustomText>
        </View>
      </Fragment>
    );
  });

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  icon: {
    width: wp(26),
    height: wp(20),
    borderRadius: 4,
    backgroundColor: colors.background,
    overflow: 'hidden',
  },
  key: {flex: 1},
  line: {height: 1, backgroundColor: colors.background},
});
