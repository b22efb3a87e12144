import {type Ref, useState} from 'react';
import {ScrollView, type ScrollViewProps} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';

/**
 * Scrolls beside other content of a sheet. On Android a quick finger on a plain scroll view would
 * pull the sheet instead.
 */
export function SheetPane(props: ScrollViewProps & {ref?: Ref<ScrollView>}) {
  const [native] = useState(() =>
    Gesture.Native().disallowInterruption(true).shouldCancelWhenOutside(false),
  );
  return (
    <GestureDetector gesture={native} touchAction="pan-y">
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" {...props} />
    </GestureDetector>
  );
}
