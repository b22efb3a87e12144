import {type ComponentPropsWithRef, createContext, use} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {hp, wp} from '@/utils/sizing';

import {List, type ListProps} from './List';
import {useTabBarSpace} from './tabBar/useTabBarSpace';

/** The footer keeps clear of the phone's edge by itself. */
export const HasFooter = createContext(false);

const GAP = hp(12);
const SIDE = wp(16);

function usePadding() {
  const covered = useTabBarSpace();
  const hasFooter = use(HasFooter);
  return {
    paddingTop: GAP,
    paddingHorizontal: SIDE,
    paddingBottom: hasFooter ? hp(16) : covered + hp(24),
  };
}

/** The cards, fields or paragraphs of a page, one below the other. */
export function PageScroll({
  contentContainerStyle,
  ...props
}: ComponentPropsWithRef<typeof ScrollView>) {
  const padding = usePadding();
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...props}
      contentContainerStyle={[styles.content, padding, contentContainerStyle]}
    />
  );
}

/** The same for any number of rows, which are drawn as they come into sight. */
export function PageList<Item>({contentContainerStyle, ...props}: ListProps<Item>) {
  const padding = usePadding();
  return (
    <List
      gap={GAP}
      {...props}
      contentContainerStyle={StyleSheet.compose(padding, contentContainerStyle)}
    />
  );
}

const styles = StyleSheet.create({content: {flexGrow: 1, gap: GAP}});
