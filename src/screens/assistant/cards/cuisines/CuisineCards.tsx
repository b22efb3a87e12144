import {StyleSheet, View} from 'react-native';

import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {type AssistantCuisine, assistantCuisine} from '@/records/assistantShop';
import {isRecord, list} from '@/records/shape';
import {CardStrip} from '@/screens/assistant/cards/kit/CardStrip';
import {useOpenSearch} from '@/screens/assistant/cards/search';
import {CUISINE_WIDTH, CuisineItem} from '@/screens/platform/shared/controls/CuisineItem';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

const cuisineList = list(assistantCuisine);

type Props = {
  /** As the answer has brought them. */
  cuisines: unknown;
  chosenId?: number;
  onCuisinePress?: (cuisine: AssistantCuisine) => void;
  search_params?: unknown;
  skipAnimation?: boolean;
  layoutRtl?: boolean;
};

/** The cuisines that the assistant offers, one of which can be chosen. */
export function CuisineCards({
  cuisines,
  chosenId,
  onCuisinePress,
  search_params,
  skipAnimation = false,
  layoutRtl = isRTL(),
}: Props) {
  const openSearch = useOpenSearch();
  const found = cuisineList.read(cuisines) ?? [];
  if (found.length === 0) {
    return null;
  }

  function choose(cuisine: AssistantCuisine) {
    haptic('impactLight');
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
      <CardStrip
        data={found}
        keyExtractor={({id}, index) => `cuisine-${id ?? index}`}
        renderItem={cuisine => (
          <CuisineItem
            text={cuisine.name_english || cuisine.name}
            image={cuisine.image_v2 || cuisine.image}
            isSelected={cuisine.id !== undefined && cuisine.id === chosenId}
            onPress={() => choose(cuisine)}
          />
        )}
        width={CUISINE_WIDTH}
        gap={0}
        inset={wp(8)}
        skipAnimation={skipAnimation}
        layoutRtl={layoutRtl}
        onSeeAll={isRecord(search_params) ? seeAll : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: wp(16),
    paddingVertical: wp(10),
    borderRadius: 20,
    backgroundColor: WHITE,
    overflow: 'hidden',
  },
});
