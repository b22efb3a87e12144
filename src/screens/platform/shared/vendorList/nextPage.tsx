import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {LoadingMark} from '@/components/LoadingMark';
import {PRIMARY} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {isCancelled} from '@/services/api/errors';
import {useListingFailure} from '@/shop/listingTarget';
import {wp} from '@/utils/sizing';

export type NextPage = {isPaging: boolean; hasFailed: boolean; loadMore: () => void};

/** For the end of a list. `ask` gives the request for the next page, or nothing when none is due. */
export function useNextPage(ask: () => Promise<unknown> | undefined): NextPage {
  const tellFailure = useListingFailure();
  const [running, setRunning] = useState(0);
  const [hasFailed, setFailed] = useState(false);

  function loadMore() {
    setFailed(false);
    const request = ask();
    if (request) {
      setRunning(count => count + 1);
      void request
        .catch((error: unknown) => {
          setFailed(!isCancelled(error));
          tellFailure(error);
        })
        .finally(() => setRunning(count => count - 1));
    }
  }

  return {isPaging: running > 0, hasFailed, loadMore};
}

const HEIGHT = wp(56);

/**
 * The sign of a page on its way, or another try for one that failed: a list at rest does not
 * report its end again. The height never changes, or the list would take that for new content.
 */
export function NextPageMark({isPaging, hasFailed, loadMore}: NextPage) {
  const text = useText();
  return (
    <View style={styles.mark}>
      {hasFailed ? (
        <ButtonV2 size="medium" variant="secondary" onPress={loadMore} style={styles.retry}>
          {text('retry', 'Try again')}
        </ButtonV2>
      ) : (
        isPaging && <LoadingMark size={HEIGHT} color={PRIMARY} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {alignItems: 'center', justifyContent: 'center', height: HEIGHT},
  retry: {minWidth: wp(160)},
});
