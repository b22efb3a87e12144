import {StyleSheet, View} from 'react-native';

import {BAR_END, BAR_SIDE} from './headers/barPlace';
import {Segment, Segments} from './Segments';

type Tab<Key> = {key: Key; label: string; testID?: string};

type Props<Key> = {tabs: Tab<Key>[]; chosen: Key; onChoose: (key: Key) => void};

/** The two to four views of a page, below its title. */
export function PillTabs<Key extends string | number>({tabs, chosen, onChoose}: Props<Key>) {
  return (
    <View style={styles.tabs}>
      <Segments accessibilityRole="tablist">
        {tabs.map(({key, ...tab}) => (
          <Segment key={key} {...tab} isSelected={key === chosen} onPress={() => onChoose(key)} />
        ))}
      </Segments>
    </View>
  );
}

const styles = StyleSheet.create({tabs: {marginHorizontal: BAR_SIDE, marginBottom: BAR_END}});
