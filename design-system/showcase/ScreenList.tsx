/*
 * Lists what can be opened: the flow first, then the playgrounds under their group titles, in the
 * order of `GROUPS`. It keeps no state and opens nothing itself; a press goes to the owner through
 * one of two callbacks. Both parts are built from the same title and entry components, so a flow
 * and a playground look alike.
 */
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import type {ColorTable} from '../tokens/colors';
import {semanticSpacing} from '../tokens/spacing';
import {typography} from '../tokens/typography';
import {FrameText} from './controls/FrameText';
import {row} from './controls/StackRow';
import {GROUPS, SCREENS} from './screenList';

type ScreenListProps = {
  c: ColorTable;
  onOpenFlow: () => void;
  /** Gets the screen's place in `SCREENS`. */
  onOpenScreen: (index: number) => void;
};

/**
 * `indexOf` compares by identity, which works because `SCREENS` is flattened from the very
 * components that `GROUPS` holds. The first entry under Inputs & Search, for example, reports 4,
 * after the four buttons at 0 to 3.
 */
export function ScreenList({c, onOpenFlow, onOpenScreen}: ScreenListProps) {
  // The page's safe area leaves out the bottom edge, so the inset is added to the content's
  // padding: the list runs down to the screen's edge, yet its last entry can be scrolled clear of
  // it.
  const {bottom} = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{
        paddingHorizontal: semanticSpacing.layout.s,
        paddingBottom: semanticSpacing.layout.l + bottom,
      }}>
      <GroupTitle c={c} title="Flows" />
      <Entry
        c={c}
        label="Auth · Enter phone"
        hint="Figma Auth Flow, screen 1 of 3"
        onPress={onOpenFlow}
      />
      {GROUPS.map(group => (
        <View key={group.title}>
          <GroupTitle c={c} title={group.title} />
          {group.screens.map(screen => (
            <Entry
              key={screen.title}
              c={c}
              label={screen.title}
              onPress={() => onOpenScreen(SCREENS.indexOf(screen))}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Marked as a header so that a screen reader can move from group to group.
 */
function GroupTitle({c, title}: {c: ColorTable; title: string}) {
  return (
    <FrameText
      c={c}
      type={typography.bodyS.bold}
      color="text/secondary"
      accessibilityRole="header"
      style={[row.label, styles.groupTitle]}>
      {title}
    </FrameText>
  );
}

type EntryProps = {c: ColorTable; label: string; hint?: string; onPress: () => void};

/**
 * Without a hint no second text is made, so its top margin goes too. The chevron is decoration and
 * hidden from screen readers, which leaves the label and the hint to be read.
 */
function Entry({c, label, hint, onPress}: EntryProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [
        styles.entry,
        row.line,
        {borderBottomColor: c['border/subtle']},
        pressed && styles.pressed,
      ]}>
      <View style={styles.texts}>
        <FrameText c={c} type={typography.bodyL.medium}>
          {label}
        </FrameText>
        {hint !== undefined && (
          <FrameText
            c={c}
            type={typography.bodyM.regular}
            color="text/secondary"
            style={styles.hint}>
            {hint}
          </FrameText>
        )}
      </View>
      <FrameText aria-hidden c={c} type={typography.title.section} color="text/secondary">
        ›
      </FrameText>
    </Pressable>
  );
}

/**
 * `texts` may shrink, so a long label wraps and the chevron keeps its place at the end of the row.
 */
const styles = StyleSheet.create({
  groupTitle: {
    paddingTop: semanticSpacing.layout.m,
    paddingBottom: semanticSpacing.component.xs,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: semanticSpacing.component.l,
  },
  texts: {flexShrink: 1},
  hint: {marginTop: semanticSpacing.component['2xs']},
  pressed: {opacity: 0.7},
});
