import {StyleSheet} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import {NOTHING_FOUND_IN} from '@/constants/emptyPlaceholders';
import {useGoBack} from '@/hooks/useGoBack';
import {useAppSelector} from '@/store/hooks';

/** The back end's words and picture for a search in that vertical without results. */
export function NothingFound({vertical}: {vertical?: number | null}) {
  const goBack = useGoBack();
  const name = NOTHING_FOUND_IN[vertical ?? 0] ?? 'search_all_categories';
  const placeholder = useAppSelector(state => state.splash.splashData.empty_placeholders?.[name]);
  return (
    <EmptyScreen
      placeholderObject={placeholder}
      onPrimaryClicked={goBack}
      containerStyle={styles.block}
    />
  );
}

const styles = StyleSheet.create({block: {borderTopStartRadius: 24, borderTopEndRadius: 24}});
