import {Cross, NavBarDefault, TopNavigation} from '@brevant/design-system';
import {use} from 'react';

import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';

import {BAR_SIDE} from './barPlace';
import {PageTitle} from './PageTitle';
import {PageTitleContext} from './usePageTitle';

type Props = {
  title: string;
  caption?: string;
  /** An arrow at the start. */
  onBack?: () => void;
  /** A cross at the end. */
  onClose?: () => void;
};

/** The design system's bar, for the sheets and rising pages that are drawn with its pieces. */
export function SheetBar({onClose, ...bar}: Props) {
  const text = useText();
  const isOnPage = use(PageTitleContext) !== null;
  return (
    <>
      {isOnPage && <PageTitle title={bar.title} />}
      <TopNavigation context="sheet" arabic={isRTL()}>
        <NavBarDefault
          {...bar}
          style={{paddingHorizontal: BAR_SIDE}}
          backAccessibilityLabel={text('go_back')}
          trailIcon={onClose && <Cross />}
          trailAccessibilityLabel={text('close')}
          onTrailPress={onClose}
        />
      </TopNavigation>
    </>
  );
}
