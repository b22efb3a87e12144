/*
 * Shows an editable SearchField on a Playground stage, with the typed text held here. The
 * Pressable around it dismisses the keyboard on a tap; it is kept out of the accessibility tree
 * and the tab order so that it isn't announced as a button.
 */
import {useState} from 'react';
import {Keyboard, Pressable, StyleSheet} from 'react-native';

import {SearchField} from '../../components/input/SearchField';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

export function SearchFieldScreen({c, arabic}: ScreenProps) {
  const [text, setText] = useState('');
  return (
    <Playground
      c={c}
      stage={
        <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.area}>
          <SearchField value={text} onChangeText={setText} arabic={arabic} />
        </Pressable>
      }
    />
  );
}
SearchFieldScreen.title = 'SearchField';

/**
 * `flex: 1` lets the pressable grow over the free space, so taps beside the field count too.
 */
const styles = StyleSheet.create({area: {flex: 1, justifyContent: 'center'}});
