import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {type AssistantCuisine, assistantCuisine} from '@/records/assistantShop';
import {isRecord, list} from '@/records/shape';
import {AnimatedListItem} from '@/screens/assistant/cards/kit/AnimatedListItem';
import {SeeAllButton} from '@/screens/assistant/cards/kit/SeeAllButton';
import {useOpenSearch} from '@/screens/assistant/cards/search';
import {CuisineItem} from '@/screens/platform/shared/controls/CuisineItem';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

const cuisineList = list(assistantCuisine);

type Props = {
  /** As the answer has brought them. */
  cuisines: unknown;
  onCuisinePress?: (cuisine: AssistantCuisine) => void;
  search_params?: unknown;
  skipAnimation?: boolean;
  layoutRtl?: boolean;
};

/** The cuisines that the assistant offers, one of which can be chosen. */
export function CuisineCards({
  cuisines,
  onCuisinePress,
  search_params,
  skipAnimation = false,
  layoutRtl = isRTL(),
}: Props) {
  const openSearch = useOpenSearch();
  const [chosenId, setChosenId] = useState<number>();
  const found = cuisineList.read(cuisines) ?? [];
  if (found.length === 0) {
    return null;
  }

  function choose(cuisine: AssistantCuisine) {
    haptic('impactLight');
    setChosenId(cuisine.id);
    AnalyticService.recordEvent('movaro_ai_cuisine_clicked', null, {
      'Screen Name': 'Movaro AI',
      'Cuisine Name': cuisine.name_english || cuisine.name,
      'Cuisine ID': cuisine.id ?? '',
    });
    onCuisinePress?.(cuisine);
  }

  function seeAll() {
    AnalyticService.recordEvent('movaro_ai_cuisine_see_all_clicked', null, {
      'Screen Name': 'Movaro AI',
      'Total Cuisines': found.length,
    });
    AnalyticService.recordEvent('movaro_ai_see_all_pressed', null, {
      Screen: 'MovaroAI',
      Card_Type: 'cuisines',
    });
    openSearch(search_params);
  }

  return (
    <View style={styles.card}>
      <List
        horizontal
        data={found}
        keyExtractor={({id}, index) => `cuisine-${id ?? index}`}
        contentContainerStyle={styles.list}
        renderItem={({item, index}) => (
          <AnimatedListItem index={index} skipAnimation={skipAnimation}>
            <CuisineItem
              text={item.name_english || item.name}
              image={item.image_v2 || item.image}
              isSelected={item.id !== undefined && item.id === chosenId}
              onPress={() => choose(item)}
            />
          </AnimatedListItem>
        )}
        ListFooterComponent={
          isRecord(search_params) ? (
            <AnimatedListItem index={found.length} skipAnimation={skipAnimation}>
              <SeeAllButton variant="circle" layoutRtl={layoutRtl} onPress={seeAll} />
            </AnimatedListItem>
          ) : null
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: wp(16), borderRadius: 20, backgroundColor: WHITE, overflow: 'hidden'},
  list: {padding: wp(10)},
});
