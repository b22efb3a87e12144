import {type ReactNode, type RefObject, useEffect} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import type {FieldHandle} from '../../components/input/fieldHandle';
import type {ColorTable} from '../../tokens/colors';
import {SHEET_HEIGHT_FRACTION} from './StackedSheet';

type SheetPageProps = {
  c: ColorTable;
  /** Of the sheet: each time it turns true, `field` takes the focus. */
  opened: boolean;
  field: RefObject<FieldHandle | null>;
  children: ReactNode;
};

/** The content of a sheet in which something is typed, as high as the sheet itself. */
export function SheetPage({c, opened, field, children}: SheetPageProps) {
  const {height} = useWindowDimensions();
  useEffect(() => {
    if (opened) {
      field.current?.focus();
    }
  }, [opened, field]);

  return (
    <View
      style={[
        styles.page,
        {height: height * SHEET_HEIGHT_FRACTION, backgroundColor: c['surface/base']},
      ]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({page: {flexShrink: 0}});
