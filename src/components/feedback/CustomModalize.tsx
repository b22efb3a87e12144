import {type ReactNode, type Ref, Suspense, useImperativeHandle, useRef, useState} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButton} from '@/components/buttons/CircleButton';
import {CustomText} from '@/components/CustomText';
import {lazyPage} from '@/components/lazyPage';
import {useUnreadGuard} from '@/components/secondPress';
import {Sheet} from '@/components/Sheet';
import {useCloser} from '@/components/sheet/openSheets';
import type {SheetListProps} from '@/components/sheet/SheetList';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {type ActionButtonProps, OveridedButton} from './OveridedButton';

// This sheet is part of every start, and the list package is not.
const ModalList = lazyPage(() => import('./ModalList'));

const {prime, pearls} = colors.app;
/** The ground behind header and panels, the panels, the title, the handle, the top corners. */
const LOOKS = {
  default: {
    background: colors.grey.light,
    panel: colors.white,
    title: 'black',
    handle: 'rgba(0, 0, 0, 0.16)',
    radius: 32,
  },
  deepPurple: {
    background: colors.DeepPurple,
    panel: '#301244',
    title: colors.white,
    handle: colors.white,
    radius: 32,
  },
  prime: {
    background: prime.background,
    panel: prime.container,
    title: colors.white,
    handle: prime.container,
    radius: 32,
  },
  pearls: {
    background: pearls.onboarding_card,
    panel: pearls.onboarding_card,
    title: colors.white,
    handle: 'rgba(255, 255, 255, 0.32)',
    radius: wp(52),
  },
};

type SheetButton = Omit<ActionButtonProps, 'children'> & {label: string};

export type CustomModalizeProps<Item = unknown> = {
  title?: string;
  children?: ReactNode;
  variant?: keyof typeof LOOKS;
  primaryButton?: SheetButton;
  secondaryButton?: SheetButton;
  /** Only the app and the title's cross close it. */
  nonDismissible?: boolean;
  hideHandle?: boolean;
  /** Places the content as it is, without the rounded panel. */
  fullFlow?: boolean;
  /** Lets the content reach over the sheet's edge. */
  overflowVisible?: boolean;
  /** Shows a list instead of the children, on a sheet of fixed height. */
  flatListProps?: SheetListProps<Item>;
  sheetHeaderComponent?: ReactNode;
  /** The sheet starts to close, whatever closed it. */
  onDismiss?: () => void;
  /** It has left the screen; only now may a picker open. */
  onClosed?: () => void;
};

export type ModalizeHandle = {open: () => void; close: () => void};

/** The styled sheet that the app-wide providers show. */
export function CustomModalize({
  ref,
  title,
  children,
  variant = 'default',
  primaryButton,
  secondaryButton,
  nonDismissible = false,
  hideHandle = false,
  fullFlow = false,
  overflowVisible = false,
  flatListProps,
  sheetHeaderComponent,
  onDismiss,
  onClosed,
}: CustomModalizeProps & {ref?: Ref<ModalizeHandle>}) {
  const insets = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  // Content that replaces other content has buttons of its own, none of them busy.
  const [showing, setShowing] = useState(0);
  // Two calls in one go must not report the closing twice.
  const isShown = useRef(false);
  const look = LOOKS[variant];
  const hasButtons = Boolean(primaryButton || secondaryButton);
  useUnreadGuard(isOpen && hasButtons && showing);
  const panel = {backgroundColor: look?.panel};

  const close = () => {
    if (isShown.current) {
      isShown.current = false;
      setOpen(false);
      onDismiss?.();
    }
  };
  const open = () => {
    isShown.current = true;
    setOpen(true);
    setShowing(count => count + 1);
  };
  useImperativeHandle(ref, () => ({open, close}));

  // One without a cross waits for an answer, whatever else opens.
  const hasCross = Boolean(title) && !sheetHeaderComponent;
  useCloser(isOpen && nonDismissible && hasCross, close);

  const handle = hideHandle || nonDismissible ? 'none' : fullFlow && !title ? 'over' : 'above';

  const body = fullFlow ? (
    children
  ) : (
    <View
      style={[
        styles.panel,
        panel,
        {marginTop: title || sheetHeaderComponent ? 0 : hp(15)},
        !hasButtons && {marginBottom: insets.bottom},
      ]}>
      {children}
    </View>
  );

  return (
    <Sheet
      isOpen={isOpen}
      onClose={close}
      onClosed={onClosed}
      label={title}
      isDismissible={!nonDismissible}
      handle={handle}
      handleColor={look?.handle}
      // The club's pictures reach over the edge, and shape the sheet themselves.
      backgroundColor={variant === 'pearls' && fullFlow ? 'transparent' : look?.background}
      cornerRadius={look?.radius}
      height={flatListProps && SCREEN_HEIGHT / 1.5}
      scrolls={!flatListProps && !(fullFlow && overflowVisible)}
      overflows={overflowVisible}
      header={
        sheetHeaderComponent ??
        (title ? (
          <View style={handle === 'none' && styles.belowEdge}>
            <TitleRow title={title} look={look} onClose={close} />
          </View>
        ) : null)
      }
      footer={
        hasButtons ? (
          <View
            key={showing}
            style={[
              styles.footer,
              panel,
              {
                paddingBottom: Platform.select({
                  ios: insets.bottom || hp(16),
                  default: insets.bottom + hp(16),
                }),
              },
            ]}>
            {primaryButton && <FooterButton variant="primary" {...primaryButton} />}
            {secondaryButton && <FooterButton variant="secondary" {...secondaryButton} />}
          </View>
        ) : null
      }>
      {flatListProps ? (
        <Suspense>
          <ModalList {...(flatListProps as SheetListProps<unknown>)} />
        </Suspense>
      ) : (
        body
      )}
    </Sheet>
  );
}

const FooterButton = ({label, size = 'medium', ...button}: SheetButton) => (
  <OveridedButton size={size} {...button}>
    {label}
  </OveridedButton>
);

type TitleRowProps = {title: string; look?: (typeof LOOKS)['default']; onClose: () => void};

function TitleRow({title, look, onClose}: TitleRowProps) {
  const text = useText();
  return (
    <View style={styles.titleRow}>
      <CustomText
        type="P1_SB"
        color={look?.title}
        textAlign="center"
        line={1}
        accessibilityRole="header"
        style={styles.title}>
        {title}
      </CustomText>
      <CircleButton
        iconName="ri-close-line"
        testID="goback_button"
        accessibilityLabel={text('close', 'Close')}
        iconColor={look?.title}
        styles={[styles.cross, {backgroundColor: look?.background}]}
        onPress={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {borderRadius: 24, gap: 8, padding: 16},
  footer: {
    marginTop: 8,
    gap: hp(8),
    padding: 16,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
  },
  belowEdge: {paddingTop: hp(12)},
  titleRow: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: wp(8)},
  title: {flex: 1, marginStart: 44},
  cross: {borderWidth: 0},
});
