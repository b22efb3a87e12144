import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {Picture} from '@/components/Picture';
import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';

export type PageNumber = 1 | 2 | 3 | 4 | 5;
export type PageProps = {onClose: () => void; onChangePage: (page: PageNumber) => void};

type Props = PageProps & {
  page: PageNumber;
  nextLabel?: string;
  onNext: () => void;
  children?: ReactNode;
};

const MARGIN = 20;

/** One page: the operator's picture, and the ways back, out and on. */
export function WelcomePage({page, nextLabel, onNext, onClose, onChangePage, children}: Props) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const image = useAppSelector(
    state => state.splash.splashData.onBoarding?.images?.[`page${page}`],
  );
  const isFirst = page === 1;
  const backArrow = isRTL() ? 'arrow-right' : 'arrow-left';
  return (
    <View style={[styles.panel, {paddingTop: insets.top}]}>
      <Picture source={image} priority="high" style={StyleSheet.absoluteFill} />
      <View style={styles.bar}>
        <CircleButtonV2
          shadow
          variant="default"
          iconName={isFirst ? 'close' : backArrow}
          accessibilityLabel={isFirst ? text('close', 'Close') : text('back', 'Back')}
          onPress={isFirst ? onClose : () => onChangePage((page - 1) as PageNumber)}
        />
        {!isFirst && (
          <ButtonV2 variant="default" size="small" onPress={onClose}>
            {text('SKIP', 'SKIP')}
          </ButtonV2>
        )}
      </View>
      <View style={styles.content}>{children}</View>
      <ButtonV2
        onPress={onNext}
        style={[styles.next, {marginBottom: Math.max(MARGIN, insets.bottom + 6)}]}>
        {nextLabel ?? text('Next', 'Next')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    backgroundColor: WHITE,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 12,
    paddingHorizontal: MARGIN,
  },
  content: {flex: 1},
  next: {marginTop: 12, marginHorizontal: MARGIN, borderRadius: 10},
});
