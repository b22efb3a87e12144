import {type ReactNode, useState} from 'react';
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';

import {BG_DEFAULT_V2} from '@/constants/palette';
import {useResizingWindow} from '@/device/softInputMode';
import {useHeaderHeight} from '@/screens/assistant/head/MovaroAIHeader';

import {CelebrateContext, ConfettiParticles} from './ConfettiParticles';

/** How much of the conversation lies beneath the header and the dock. */
export type Covered = {top: number; bottom: number};

type Props = {
  header: ReactNode;
  /** Suggestions and the dock, or the bar of a conversation by voice. */
  footer: ReactNode;
  /** The conversation, which fills the page and scrolls beneath both. */
  children: (covered: Covered) => ReactNode;
};

/** The assistant's page. All of it stays above the keyboard. */
export function AssistantFrame({header, footer, children}: Props) {
  useResizingWindow();
  const top = useHeaderHeight();
  const [bottom, setBottom] = useState(0);
  const [isCelebrating, setCelebrating] = useState(false);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <View style={styles.fill}>
        {header}
        <CelebrateContext value={() => setCelebrating(true)}>
          {children({top, bottom})}
        </CelebrateContext>
        <View style={[styles.belowHeader, {top}]}>
          <View
            style={styles.footer}
            onLayout={({nativeEvent}) => setBottom(nativeEvent.layout.height)}>
            {footer}
          </View>
        </View>
        <ConfettiParticles visible={isCelebrating} onComplete={() => setCelebrating(false)} />
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: BG_DEFAULT_V2},
  fill: {flex: 1},
  belowHeader: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  footer: {flexShrink: 1, pointerEvents: 'box-none'},
});
