import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {wp} from '@/utils/sizing';

import {SheetHeader} from './sheet/SheetHeader';

type Props = {title?: string; subtitle?: string; onClose?: () => void; children?: ReactNode};

/** The inside of a sheet, with its margins. The `Sheet` itself takes the title. */
export function SheetBody({title, subtitle, onClose, children}: Props) {
  const {bottom} = useSafeAreaInsets();
  return (
    <>
      {/* TODO(checkout): hand the titles of the checkout's sheets to `Sheet`. */}
      {title ? (
        <View style={styles.head}>
          <SheetHeader title={title} subtitle={subtitle} onClose={onClose} />
        </View>
      ) : null}
      <View style={[styles.body, {paddingBottom: Math.max(bottom, wp(16))}]}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({
  head: {paddingTop: wp(12)},
  body: {gap: wp(12), paddingTop: wp(4), paddingHorizontal: wp(16)},
});
