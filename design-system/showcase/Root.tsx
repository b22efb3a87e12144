/*
 * Draws the showcase's one page and decides from a single piece of state whether the list or a
 * chosen playground fills it. Picking an entry stores its place in `SCREENS`; clearing that place
 * leads back to the list. The colours are looked up here and handed down as `c`, while the
 * switches for theme and language reach a playground through `ShowcaseChrome`. The sign-in flow
 * stands outside this choice, in a sheet mounted beside the page and opened through a ref.
 */
import {useRef, useState} from 'react';
import {Pressable, StatusBar, StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {setDeviceScheme, useDeviceScheme} from '../theme/deviceScheme';
import type {ColorTable} from '../tokens/colors';
import {semanticSpacing} from '../tokens/spacing';
import {typography} from '../tokens/typography';
import {ShowcaseChrome} from './chrome';
import {colorMap} from './colorMap';
import {FrameText} from './controls/FrameText';
import {row} from './controls/StackRow';
import {ScreenList} from './ScreenList';
import {SCREENS} from './screenList';
import {StackedSheet, type StackedSheetHandle} from './sheets/StackedSheet';
import {useBackRequest} from './sheets/useBackRequest';
import {AuthPhoneFlowScreen} from './sign-in/AuthPhoneFlowScreen';

/** The list of components, or the playground of the one that was chosen. */
export function Root() {
  const theme = useDeviceScheme();
  const c = colorMap(theme);
  // Held here and not in a playground, so the language outlives a return to the list and also
  // reaches the flow sheet.
  const [arabic, setArabic] = useState(false);
  // `undefined` stands for the list. Place 0 is a real screen, so compare with `undefined` and
  // don't test for truthiness.
  const [openIndex, setOpenIndex] = useState<number>();
  const flowSheet = useRef<StackedSheetHandle>(null);

  // Rendered as a tag below, hence the capital: JSX takes a lower-case name for a built-in
  // element.
  const OpenScreen = openIndex === undefined ? undefined : SCREENS[openIndex];
  const showList = () => setOpenIndex(undefined);
  // The flag is true only while a playground is open, and the callback is the one that the
  // header's back button gets.
  useBackRequest(OpenScreen !== undefined, showList);

  return (
    <>
      <StatusBar
        barStyle={theme === 'dark' ? 'light-content' : 'dark-content'}
        backgroundColor={c['surface/base']}
      />
      <SafeAreaView
        edges={['top', 'left', 'right']}
        style={[styles.fill, {backgroundColor: c['surface/base']}]}>
        <Header c={c} title={OpenScreen?.title} onBack={showList} />
        {OpenScreen ? (
          <View style={styles.fill}>
            <ShowcaseChrome value={{theme, setTheme: setDeviceScheme, arabic, setArabic}}>
              <OpenScreen c={c} arabic={arabic} />
            </ShowcaseChrome>
          </View>
        ) : (
          <ScreenList
            c={c}
            onOpenFlow={() => flowSheet.current?.present()}
            onOpenScreen={setOpenIndex}
          />
        )}
      </SafeAreaView>
      <StackedSheet ref={flowSheet} c={c}>
        {(close, opened) => (
          <AuthPhoneFlowScreen c={c} arabic={arabic} onClose={close} opened={opened} />
        )}
      </StackedSheet>
    </>
  );
}

type HeaderProps = {
  c: ColorTable;
  /** Of the open screen; without one the header is that of the list. */
  title?: string;
  onBack: () => void;
};

/**
 * The title alone picks the form: without one this is a plain heading, with one the chevron and
 * the title together form a single back button. For the title `Badge` the button is announced as
 * "Back, Badge", so the chevron itself is not read out.
 */
function Header({c, title, onBack}: HeaderProps) {
  return (
    <View style={[styles.header, row.line, {borderBottomColor: c['border/subtle']}]}>
      {title === undefined ? (
        <FrameText c={c} type={typography.title.section} accessibilityRole="header">
          Components
        </FrameText>
      ) : (
        <Pressable
          accessibilityRole="button"
          aria-label={`Back, ${title}`}
          hitSlop={8}
          onPress={onBack}
          style={({pressed}) => [styles.back, pressed && styles.pressed]}>
          <FrameText c={c} type={typography.title.section} style={styles.chevron}>
            ‹
          </FrameText>
          <FrameText
            c={c}
            type={typography.title.section}
            numberOfLines={1}
            style={styles.openTitle}>
            {title}
          </FrameText>
        </Pressable>
      )}
    </View>
  );
}

/**
 * `openTitle` may shrink, so a long title is cut at one line inside the header instead of running
 * past its edge.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  header: {
    paddingHorizontal: semanticSpacing.layout.s,
    paddingTop: semanticSpacing.component.m,
    paddingBottom: semanticSpacing.component.s,
  },
  back: {flexDirection: 'row', alignItems: 'center'},
  chevron: {marginEnd: semanticSpacing.component['2xs']},
  openTitle: {flexShrink: 1},
  pressed: {opacity: 0.7},
});
