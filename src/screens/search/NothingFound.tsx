import {StyleSheet} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import {PlatformType} from '@/constants/enumerations';
import {useGoBack} from '@/hooks/useGoBack';
import {useAppSelector} from '@/store/hooks';

const PLACEHOLDERS: Record<number, string> = {
  [PlatformType.RESTAURANT]: 'search_restaurants',
  [PlatformType.MARKET]: 'search_market',
  [PlatformType.FLOWERS]: 'search_flowers',
  [PlatformType.PHARMACY]: 'search_pharmacy',
  [PlatformType.GROCERY]: 'search_grocery',
  [PlatformType.STARS]: 'search_stars',
};

/** The back end's words and picture for a search in that vertical without results. */
export function NothingFound({vertical}: {vertical?: number | null}) {
  const goBack = useGoBack();
  const name = PLACEHOLDERS[vertical ?? 0] ?? 'search_all_categories';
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
