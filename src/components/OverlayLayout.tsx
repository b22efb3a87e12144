import type {ReactNode} from 'react';
import {KeyboardAvoidingView, type KeyboardAvoidingViewProps, View} from 'react-native';

import {colors} from '@/constants/palette';
import {hp} from '@/utils/sizing';

type OverlayLayoutProps = {
  Header?: ReactNode;
  Footer?: ReactNode;
  children?: ReactNode;
  /** How far header and footer reach over the content. */
  spacing?: number;
  view?: 'View' | 'KeyboardAvoidingView';
  keyboardAvoidingViewProps?: KeyboardAvoidingViewProps;
};

/** A page whose content runs on under the rounded edges of its header and footer. */
export function OverlayLayout({
  Header,
  Footer,
  children,
  spacing = 16,
  view = 'View',
  keyboardAvoidingViewProps,
}: OverlayLayoutProps) {
  const overlap = hp(Math.abs(spacing));
  const content = (
    <>
      {Header && <View style={{zIndex: 1, marginBottom: -overlap}}>{Header}</View>}
      {children}
      {Footer && <View style={{marginTop: -overlap}}>{Footer}</View>}
    </>
  );
  const style = {flex: 1, backgroundColor: colors.background};
  return view === 'KeyboardAvoidingView' ? (
    <KeyboardAvoidingView {...keyboardAvoidingViewProps} style={style}>
      {content}
    </KeyboardAvoidingView>
  ) : (
    <View style={style}>{content}</View>
  );
}
