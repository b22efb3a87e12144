/*
 * Shows a TopNavigation with a chosen bar in it, and opens the same configuration as a live
 * preview. Context, bar variant, ticked sections and search text are held here and feed the stage;
 * the preview gets all but the search text. The context also decides how the preview opens: a
 * stacked sheet through a ref, or a full-screen modal through state.
 */
import {useRef, useState} from 'react';
import {Modal, StyleSheet, View} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';

import {ButtonSecondary} from '../../components/button/ButtonSecondary';
import {TopNavigation} from '../../components/nav-bar/TopNavigation';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {ChecksRow} from '../controls/ChecksRow';
import {Chips} from '../controls/Chips';
import {SegmentedRow} from '../controls/SegmentedRow';
import {StackRow} from '../controls/StackRow';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';
import {StackedSheet, type StackedSheetHandle} from '../sheets/StackedSheet';
import {PreviewInner} from './PreviewInner';
import {
  NAV_BARS,
  type NavBarVariant,
  renderNavBar,
  sectionOptions,
  type Sections,
} from './renderNavBar';

const CONTEXTS = [
  {label: 'Sheet', value: 'sheet'},
  {label: 'Page', value: 'page'},
] as const;
/**
 * One set of ticks serves all the variants, and `sectionOptions` narrows the boxes on show. A
 * section unticked for one bar therefore stays unticked for the next: without `back` on 'minimal',
 * 'search' has no back handler either.
 */
const ALL_SECTIONS: Sections = {
  back: true,
  button: true,
  close: true,
  caption: true,
  trail: true,
  chevron: true,
  actions: true,
};

export function TopNavigationScreen({c, arabic}: ScreenProps) {
  const [context, setContext] = useState<'sheet' | 'page'>('sheet');
  const [variant, setVariant] = useState<NavBarVariant>('minimal');
  const [cfg, setCfg] = useState(ALL_SECTIONS);
  // Kept outside the bar, so the text survives a switch to another variant and back.
  const [query, setQuery] = useState('');
  const [isPageOpen, setPageOpen] = useState(false);
  // The sheet is mounted in the 'sheet' context alone, so the ref is null otherwise; hence the
  // optional call to `present`.
  const sheet = useRef<StackedSheetHandle>(null);

  // Shared by the preview's own close buttons and the modal's `onRequestClose`, which Android
  // fires on the back button. Without the latter that button would leave the page open.
  const closePage = () => setPageOpen(false);
  // A function, because the way to close differs: StackedSheet receives it as its child and
  // supplies `onClose`, while the modal branch calls it with `closePage`.
  const preview = (onClose: () => void) => (
    <PreviewInner variant={variant} context={context} arabic={arabic} cfg={cfg} onClose={onClose} />
  );

  // The bar on the stage gets no `onClose`, so its back and close buttons do nothing. The modal
  // has a SafeAreaProvider of its own because its content sits in a separate native view
  // hierarchy, where the insets have to be measured again.
  return (
    <>
      <Playground
        c={c}
        stage={
          <View
            style={[
              styles.panel,
              context === 'sheet' && styles.atBottom,
              {backgroundColor: c['surface/sunken']},
            ]}>
            <TopNavigation context={context} arabic={arabic}>
              {renderNavBar(variant, arabic, query, setQuery, cfg)}
            </TopNavigation>
          </View>
        }>
        <SegmentedRow
          label="Context"
          options={CONTEXTS}
          value={context}
          onChange={setContext}
          c={c}
        />
        <StackRow label="NavBar" c={c}>
          <Chips options={NAV_BARS} value={variant} onChange={setVariant} c={c} />
        </StackRow>
        <ChecksRow
          label="Sections"
          options={sectionOptions(variant)}
          value={cfg}
          onChange={setCfg}
          c={c}
        />
        <StackRow label="Preview" c={c} last>
          <ButtonSecondary
            label="Live preview"
            fullWidth
            onPress={() => (context === 'sheet' ? sheet.current?.present() : setPageOpen(true))}
          />
        </StackRow>
      </Playground>
      {context === 'sheet' ? (
        <StackedSheet ref={sheet} c={c}>
          {preview}
        </StackedSheet>
      ) : (
        <Modal
          animationType="slide"
          presentationStyle="fullScreen"
          visible={isPageOpen}
          onRequestClose={closePage}>
          <SafeAreaProvider>
            <View style={[styles.page, {backgroundColor: c['surface/base']}]}>
              {preview(closePage)}
            </View>
          </SafeAreaProvider>
        </Modal>
      )}
    </>
  );
}
TopNavigationScreen.title = 'TopNavigation';

/**
 * `overflow: 'hidden'` clips the bar to the rounded corners. The minimum height leaves room around
 * the bar, and `atBottom` moves it to the lower edge for the sheet context.
 */
const styles = StyleSheet.create({
  panel: {
    minHeight: semanticSize.image['2xl'],
    borderRadius: semanticCornerRadius.container.l,
    overflow: 'hidden',
  },
  atBottom: {justifyContent: 'flex-end'},
  page: {flex: 1},
});
