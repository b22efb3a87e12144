import {type ReactNode, useContext} from 'react';
import {ScrollView, StyleSheet, type StyleProp, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import type {ColorTable} from '../tokens/colors';
import {semanticSpacing} from '../tokens/spacing';
import {ChromeContext} from './chrome';
import {Segmented} from './controls/Segmented';
import {row} from './controls/StackRow';

type PlaygroundProps = {
  c: ColorTable;
  /** The component on show. */
  stage: ReactNode;
  stageStyle?: StyleProp<ViewStyle>;
  /** The screen's control rows. Without any, the stage takes their place. */
  children?: ReactNode;
};

/** The layout of every showcase screen: a component on a stage above the controls that change it. */
export function Playground({c, stage, stageStyle, children}: PlaygroundProps) {
  const {bottom} = useSafeAreaInsets();
  const line = {...row.line, borderBottomColor: c['border/subtle']};

  return (
    <View style={styles.playground}>
      <View style={[children ? styles.stageAboveControls : styles.stageAlone, line]}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.stage, stageStyle]}>
          {stage}
        </ScrollView>
      </View>
      <ScrollView
        style={styles.controls}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={[
          styles.controlsContent,
          {paddingBottom: semanticSpacing.layout.l + bottom},
        ]}>
        <View style={[styles.chromeRow, line]}>
          <ChromeControls c={c} />
        </View>
        {children}
      </ScrollView>
    </View>
  );
}

const THEMES = [
  {label: 'Light', value: 'light'},
  {label: 'Dark', value: 'dark'},
] as const;
const LANGUAGES = [
  {label: 'En', value: 'en'},
  {label: 'Ar', value: 'ar'},
] as const;

function ChromeControls({c}: {c: ColorTable}) {
  const {theme, setTheme, arabic, setArabic} = useContext(ChromeContext);
  return (
    <>
      <View style={styles.half}>
        <Segmented stretch options={THEMES} value={theme} onChange={setTheme} c={c} />
      </View>
      <View style={styles.half}>
        <Segmented
          stretch
          options={LANGUAGES}
          value={arabic ? 'ar' : 'en'}
          onChange={language => setArabic(language === 'ar')}
          c={c}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  playground: {flex: 1},
  stageAboveControls: {
    flexShrink: 0,
    minHeight: 120,
    maxHeight: '60%',
    justifyContent: 'center',
  },
  stageAlone: {flex: 1},
  stage: {
    flexGrow: 1,
    alignItems: 'stretch',
    justifyContent: 'center',
    gap: semanticSpacing.component.s,
    paddingVertical: semanticSpacing.layout.m,
    paddingHorizontal: semanticSpacing.layout.s,
  },
  controls: {flexGrow: 0, flexShrink: 1},
  controlsContent: {paddingHorizontal: semanticSpacing.layout.s},
  chromeRow: {
    flexDirection: 'row',
    gap: semanticSpacing.component.s,
    paddingVertical: row.stack.paddingVertical,
  },
  half: {flex: 1},
});

/** Lays the stage's content edge to edge. */
export const stageBleed: ViewStyle = {paddingHorizontal: 0};

export const stageCenter: ViewStyle = {alignItems: 'center'};
