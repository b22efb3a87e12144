import {semanticSize, semanticSpacing} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {KeyboardAvoidingView, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Gradient} from '@/components/Gradient';
import {useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';

import {useWalletDs} from './useWalletDs';

const DOCK_MARGIN = semanticSpacing.layout.s;
const DOCK_FADE = semanticSpacing.layout.l;

type PageProps = {
  bar: ReactNode;
  /** A sheet's bar does not keep clear of the status bar by itself. */
  isModal?: boolean;
  children: ReactNode;
};

export function WalletPage({bar, isModal = false, children}: PageProps) {
  const {c} = useWalletDs();
  const {bottom} = useSafeAreaInsets();
  const barTop = useBarTop();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // Above the keyboard the dock needs no room for the home indicator.
      keyboardVerticalOffset={Math.min(0, DOCK_MARGIN - bottom)}
      style={[
        styles.fill,
        {backgroundColor: c['surface/base'], paddingTop: isModal ? barTop - DOCK_MARGIN : 0},
      ]}>
      <FocusedStatusBar barStyle="dark-content" />
      {bar}
      {children}
    </KeyboardAvoidingView>
  );
}

/** A page's fields, scrolling under the dock that holds its button. */
export function DockedForm({button, children}: {button: ReactNode; children: ReactNode}) {
  const {c} = useWalletDs();
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, DOCK_MARGIN);
  const dockHeight = DOCK_FADE + semanticSize.component.xl + paddingBottom;
  return (
    <View style={styles.fill}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.body, {paddingBottom: dockHeight}]}>
        {children}
      </ScrollView>
      <Gradient
        colors={[c['surface/base-transparent'], c['surface/base']]}
        locations={[0, 0.52]}
        style={[styles.dock, {paddingBottom}]}>
        {/* A button that is off lets what lies behind it show. */}
        <View style={[styles.ground, {backgroundColor: c['surface/base']}]}>{button}</View>
      </Gradient>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  body: {gap: 16, padding: 16},
  ground: {borderRadius: 100},
  dock: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    paddingTop: DOCK_FADE,
    paddingHorizontal: 16,
  },
});
