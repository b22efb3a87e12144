import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal,
} from '@gorhom/bottom-sheet';
import {type ReactNode, type Ref, useContext, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Easing} from 'react-native-reanimated';

import type {ColorTable} from '../../tokens/colors';
import {semanticCornerRadius} from '../../tokens/radius';
import {SheetScaleContext} from './SheetScaleProvider';
import {useBackRequest} from './useBackRequest';

/** Sheet contents are as high as the window times this. */
export const SHEET_HEIGHT_FRACTION = 0.9;

const OPENING = {duration: 300, easing: Easing.out(Easing.cubic)};

export type StackedSheetHandle = {present: () => void};

/** `opened` is true from the end of the opening until the sheet starts to close. */
type SheetContent = (close: () => void, opened: boolean) => ReactNode;

type StackedSheetProps = {
  ref?: Ref<StackedSheetHandle>;
  c: ColorTable;
  children: SheetContent;
  /** Called once the sheet has closed. */
  onClose?: () => void;
  /** Pushes the page back while open. A sheet above another sheet leaves that to the lower one. */
  linkToRootScale?: boolean;
  /** Lets the sheet be dragged by its content; off where the content is a list that scrolls. */
  enableContentPanningGesture?: boolean;
};

export function StackedSheet({
  ref,
  c,
  children,
  onClose,
  linkToRootScale = true,
  enableContentPanningGesture = true,
}: StackedSheetProps) {
  const {height} = useWindowDimensions();
  const modal = useRef<BottomSheetModal>(null);
  const [isShown, setShown] = useState(false);
  const [opened, setOpened] = useState(false);
  const rootSheetIndex = useContext(SheetScaleContext);

  useImperativeHandle(ref, () => ({
    present: () => {
      setShown(true);
      modal.current?.present();
    },
  }));

  const close = () => {
    // A sheet that is dismissed while it does not show never opens again.
    if (isShown) {
      modal.current?.dismiss();
    }
  };
  useBackRequest(isShown, close);

  return (
    <BottomSheetModal
      ref={modal}
      snapPoints={[height * SHEET_HEIGHT_FRACTION]}
      enableDynamicSizing={false}
      // The lower sheet stays where it is, and keeps its state.
      stackBehavior="push"
      // Contents make room for the keyboard themselves.
      keyboardBehavior="extend"
      accessible={false}
      animationConfigs={OPENING}
      animatedIndex={linkToRootScale ? rootSheetIndex : undefined}
      enableContentPanningGesture={enableContentPanningGesture}
      onAnimate={(_from, to) => to < 0 && setOpened(false)}
      onChange={index => setOpened(index >= 0)}
      onDismiss={() => {
        setShown(false);
        onClose?.();
      }}
      backdropComponent={Backdrop}
      handleComponent={null}
      backgroundStyle={[styles.rounded, {backgroundColor: c['surface/base']}]}>
      <View style={[styles.rounded, styles.content]}>
        <Content close={close} opened={opened}>
          {children}
        </Content>
      </View>
    </BottomSheetModal>
  );
}

type ContentProps = {close: () => void; opened: boolean; children: SheetContent};

function Content({close, opened, children}: ContentProps) {
  return children(close, opened);
}

function Backdrop(props: BottomSheetBackdropProps) {
  return <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} />;
}

const styles = StyleSheet.create({
  rounded: {
    borderTopStartRadius: semanticCornerRadius.container.xl,
    borderTopEndRadius: semanticCornerRadius.container.xl,
    overflow: 'hidden',
  },
  content: {flex: 1},
});
