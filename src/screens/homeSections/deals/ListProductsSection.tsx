import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {List} from '@/components/List';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, colors, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {RowKind, RowOf} from '@/records/homeRows';
import {RowFrame} from '@/screens/homeSections/RowFrame';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

import {DEAL_WIDTH, RenderHomeProducts} from './RenderHomeProducts';

function SeeAllTile({onPress}: {onPress: () => void}) {
  const text = useText();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.seeAll, pressed && styles.pressed]}>
      <View style={styles.circle}>
        <Icon name={isRTL() ? 'arrow-left' : 'arrow-right'} color={colors.TextSelected} />
      </View>
      <CustomText type="P2_BOLD">{text('SEE_ALL', 'See All')}</CustomText>
    </Pressable>
  );
}

/** Deals over the lower part of a picture, which carries the row's words. */
export function ListProductsSection({item}: {item: RowOf<RowKind.DEALS>}) {
  const go = useGo();
  const text = useText();
  const {image, deals, showAll, title} = item;
  if (!image && deals.length === 0) {
    return null;
  }

  function seeAllDeals() {
    AnalyticService.recordEvent('Deals See All Clicked', null, {screen: 'Landing'});
    go('Common', 'DealsListingScreen');
  }

  return (
    <RowFrame title={image ? undefined : title}>
      <View>
        {image ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={title || text('SEE_ALL', 'See All')}
            onPress={seeAllDeals}
            style={({pressed}) => pressed && styles.pressed}>
            <Picture source={image} contentPosition="top" style={styles.picture} />
          </Pressable>
        ) : null}
        <View style={Boolean(image) && styles.overPicture}>
          <List
            horizontal
            data={deals}
            keyExtractor={deal => String(deal.id)}
            estimatedItemSize={DEAL_WIDTH}
            gap={wp(12)}
            contentContainerStyle={styles.list}
            renderItem={({item: deal}) => <RenderHomeProducts item={deal} />}
            ListFooterComponent={showAll ? <SeeAllTile onPress={seeAllDeals} /> : null}
          />
        </View>
      </View>
    </RowFrame>
  );
}

const styles = StyleSheet.create({
  picture: {height: wp(278), borderRadius: wp(24), backgroundColor: BG_DEFAULT},
  overPicture: {position: 'absolute', start: 0, end: 0, bottom: wp(16)},
  list: {paddingHorizontal: wp(16)},
  seeAll: {
    width: wp(100),
    height: wp(180),
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
  },
  circle: {
    width: wp(44),
    height: wp(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(22),
    backgroundColor: WHITE,
  },
  pressed: {opacity: 0.75},
});
