import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {PRIMARY} from '@/constants/palette';
import type {Tag} from '@/records/common';
import {wp} from '@/utils/sizing';

/** The tag that floats over a product's picture. */
export function DiscountBadge({tag}: {tag?: Partial<Tag>}) {
  return (
    <View style={[styles.pill, {backgroundColor: tag?.bg_color || PRIMARY}]}>
      <CustomText type="P3_BOLD" line={1} color={tag?.text_color || '#fff'}>
        {tag?.text}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: wp(10),
    start: wp(10),
    maxWidth: '84%',
    paddingHorizontal: wp(5),
    paddingVertical: wp(2),
    borderRadius: 100,
    pointerEvents: 'none',
  },
});
