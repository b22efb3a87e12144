import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';

import {CloseButton} from './buttons/CloseButton';
import {CustomText} from './CustomText';

type Props = {title: string; subtitle?: string; onClose?: () => void; children?: ReactNode};

/** The inside of a checkout's sheet. */
export function SheetBody({title, subtitle, onClose, children}: Props) {
  return (
    <View style={styles.body}>
      <View style={styles.head}>
        <View style={styles.titles}>
          <CustomText type="H3" accessibilityRole="header">
            {title}
          </CustomText>
          {subtitle ? (
            <CustomText type="P2" color={colors.TextUnselected}>
              {subtitle}
            </CustomText>
          ) : null}
        </View>
        {onClose && <CloseButton onPress={onClose} />}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  body: {gap: 12, padding: 20},
  head: {flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4},
  titles: {flex: 1, gap: 4},
});
