import {StyleSheet, View} from 'react-native';

import {usePageTitle} from './usePageTitle';

const FIRST_LEVEL = {role: 'heading', 'aria-level': 1} as const;

/** Names the tab, and the page for screen readers, which look for one heading of the first level. */
export function PageTitle({title}: {title?: string}) {
  usePageTitle(title);
  return title ? <View {...FIRST_LEVEL} aria-label={title} style={styles.unseen} /> : null;
}

const styles = StyleSheet.create({unseen: {position: 'absolute', width: 1, height: 1}});
