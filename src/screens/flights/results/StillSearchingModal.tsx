import {ButtonV2} from '@/components/buttons/ButtonV2';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';

import {PromptWords} from './PromptWords';

type Props = {visible: boolean; onRefresh?: () => void; onCancel?: () => void};

/** The prices have been on the screen for long, and may have changed. */
export function StillSearchingModal({visible, onRefresh, onCancel}: Props) {
  const text = useText();
  const record = (what: string, component: string) =>
    AnalyticService.recordEvent(`flights_still_searching_${what}_clicked`, null, {
      'Screen Name': 'Still Searching',
      component,
    });
  return (
    <Sheet
      isOpen={visible}
      label={text('flights_still_searching', 'Still Searching ?')}
      onClose={cause => {
        if (cause === 'overlay') {
          record('backdrop', 'backdrop');
        }
        onCancel?.();
      }}
      footer={
        <PageFooter isFlat>
          <ButtonV2
            onPress={() => {
              record('refresh', 'refresh_button');
              onRefresh?.();
            }}>
            {text('flights_refresh', 'Refresh')}
          </ButtonV2>
          <ButtonV2
            variant="secondary"
            onPress={() => {
              record('cancel', 'cancel_button');
              onCancel?.();
            }}>
            {text('CANCEL', 'Cancel')}
          </ButtonV2>
        </PageFooter>
      }>
      <PromptWords
        drawing="search"
        title={text('flights_still_searching', 'Still Searching ?')}
        message={text(
          'flights_some_prices_may_no_longer_be_available',
          'Some prices may no longer be available. Please refresh the search',
        )}
      />
    </Sheet>
  );
}
