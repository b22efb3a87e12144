import type {ReactNode} from 'react';
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import type {useLoad} from '@/hooks/useLoad';

import {BAR_CURVE} from './headers/barPlace';
import {NavbarBack, TopNavbarV3} from './headers/TopNavbarV3';
import {CardBones, LoadFailure} from './LoadStates';
import {HasFooter} from './PageBody';
import {HasUsualLook} from './theme/useVerticalTheme';

type Load<Reply> = Pick<ReturnType<typeof useLoad<Reply>>, 'status' | 'failure' | 'retry'> & {
  reply?: Reply;
};

type Props<Reply> = {
  title?: string;
  subtitle?: string;
  /** A round button or a short word at the end of the bar. */
  action?: ReactNode;
  /** Leaves in the page's own way; null, for a home tab, has no arrow. */
  onBack?: (() => void) | null;
  /** Part of the bar: `PillTabs`, a search field, a row of chips. */
  underBar?: ReactNode;
  /** For a page that is one text or one form without cards. */
  isWhite?: boolean;
  /** What `useLoad` gives: until it is there the page shows bones, and after a failure another try. */
  load?: Load<Reply>;
  /** In place of the usual bones. */
  bones?: ReactNode;
  /** A `PageFooter`. */
  footer?: ReactNode;
  /** `PageScroll`, `PageList` or a map; given `load`, a function may read its reply. */
  children: ReactNode | ((reply: Reply) => ReactNode);
};

/** The frame of a page: `docs/look.md` shows what goes into it. */
export function Page<Reply>({
  title,
  subtitle,
  action,
  onBack,
  underBar,
  isWhite = false,
  load,
  bones,
  footer,
  children,
}: Props<Reply>) {
  const isReady = !load || load.status === 'ready';
  const renderContent = () =>
    typeof children === 'function' ? children(load?.reply as Reply) : children;
  return (
    <HasUsualLook value>
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.fill, isWhite ? styles.white : styles.grey]}>
        <View style={styles.bar}>
          <TopNavbarV3
            disableCurve={Boolean(underBar)}
            disableShadow
            left={onBack === null ? undefined : <NavbarBack onPress={onBack} />}
            right={action}
            title={title}
            subtitle={subtitle}
          />
          {underBar}
        </View>
        <HasFooter value={isReady && Boolean(footer)}>
          <View style={styles.fill}>
            {load?.status === 'loading' && (bones ?? <CardBones />)}
            {load?.status === 'failed' && (
              <LoadFailure message={load.failure} onRetry={load.retry} />
            )}
            {isReady && renderContent()}
          </View>
        </HasFooter>
        {isReady && footer}
      </KeyboardAvoidingView>
    </HasUsualLook>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  grey: {backgroundColor: colors.background},
  white: {backgroundColor: colors.white},
  bar: {
    zIndex: 1,
    borderBottomStartRadius: BAR_CURVE,
    borderBottomEndRadius: BAR_CURVE,
    backgroundColor: colors.white,
  },
});
