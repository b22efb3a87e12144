import {
  ButtonIconSecondary,
  Cross,
  semanticSize,
  TopNavigation,
  typography,
} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {BAR_ROW, useBarTop} from '@/components/headers/barPlace';
import {SheetBar} from '@/components/headers/SheetBar';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {usePageTitle} from '@/components/headers/usePageTitle';
import {Icon} from '@/components/Icon';
import {TokenText} from '@/components/TokenText';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {useWalletDs} from './useWalletDs';

/** `TopNavigation` hands its bar a language, which a plain view must not get. */
const Row = ({children}: {children: ReactNode}) => <View style={styles.row}>{children}</View>;

const closeLabel = (arabic: boolean) => (arabic ? 'إغلاق' : 'Close');

/** For the brand's gradient. */
export function WalletBrandNavBar({title}: {title: string}) {
  const text = useText();
  const goBack = useGoBack();
  usePageTitle(title);
  const {arabic} = useWalletDs();
  const paddingTop = useBarTop() - (ROW - BAR_ROW) / 2;
  return (
    <TopNavigation arabic={arabic} style={[styles.clear, {paddingTop}]}>
      <Row>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('back', 'Back')}
          onPress={() => {
            goBack();
            haptic('impactLight');
          }}
          style={styles.back}>
          <Icon name={arabic ? 'arrow-forward' : 'arrow-back'} size={wp(24)} color="white" />
        </Pressable>
        <TokenText
          accessibilityRole="header"
          aria-level={1}
          type={typography.bodyM.bold}
          color="text/on-brand"
          isCentred
          numberOfLines={1}
          allowFontScaling={false}
          style={styles.title}>
          {title}
        </TokenText>
        <View style={styles.slot} />
      </Row>
    </TopNavigation>
  );
}

export const WalletPageNavBar = ({title}: {title: string}) => (
  <TopNavbarV3 disableShadow left="go_back" title={title} />
);

type SheetBarProps = {title: string; onClose: () => void};

export const WalletSheetNavBar = SheetBar;

export function WalletSheetTitleBar({
  title,
  onClose,
  closeAccessibilityLabel,
}: SheetBarProps & {closeAccessibilityLabel?: string}) {
  const {arabic} = useWalletDs();
  return (
    <TopNavigation context="sheet" arabic={arabic}>
      <Row>
        <TokenText type={typography.title.section} numberOfLines={1} style={styles.title}>
          {title}
        </TokenText>
        <ButtonIconSecondary
          size="md"
          icon={<Cross />}
          accessibilityLabel={closeAccessibilityLabel ?? closeLabel(arabic)}
          onPress={onClose}
        />
      </Row>
    </TopNavigation>
  );
}

const ROW = 56;

const styles = StyleSheet.create({
  clear: {backgroundColor: 'transparent'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: ROW, paddingHorizontal: 16},
  back: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(44),
    height: hp(44),
    borderRadius: wp(22),
    backgroundColor: 'rgba(0, 0, 0, 0.32)',
  },
  title: {flex: 1},
  slot: {width: semanticSize.component.s},
});
