import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import type {Tipping} from '@/records/verify';

type Props = {tipping: Tipping; showRiderTipInfo: boolean; onClose: () => void};

export function TippingInfo({tipping: {info}, showRiderTipInfo, onClose}: Props) {
  return (
    <Sheet
      isOpen={showRiderTipInfo}
      onClose={onClose}
      title={info?.title}
      subtitle={info?.sub_title}>
      <SheetBody>
        <View style={styles.lines}>
          {info?.desc.map((line, index) => (
            <View key={line} style={styles.line}>
              <View style={styles.badge}>
                <CustomText type="P2_BOLD" color={colors.primary}>
                  {index + 1}
                </CustomText>
              </View>
              <CustomText type="P2" style={styles.words}>
                {line}
              </CustomText>
            </View>
          ))}
        </View>
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  lines: {gap: 14, padding: 16, borderRadius: 20, backgroundColor: colors.background},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12},
  badge: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  words: {flex: 1},
});
