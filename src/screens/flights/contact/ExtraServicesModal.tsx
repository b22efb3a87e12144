import {useIsFocused, useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {IconBadge} from '@/components/OptionRow';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import {hasAny, lowestPrice} from '@/screens/flights/extras/extrasChoice';
import {useFareFormatter} from '@/screens/flights/extras/useFareFormatter';
import {FlightLoadingBubble} from '@/screens/flights/fares/FlightLoadingBubble';
import {selectFlightsState} from '@/store/flights/flightsSlice';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

type Props = {isOpen: boolean; isBusy: boolean; onContinue: () => void; onClose: () => void};

/** Offers bags and meals before the payment. It makes room for their pages, and is there again afterwards. */
export function ExtraServicesModal({isOpen, isBusy, onContinue, onClose}: Props) {
  const text = useText();
  const {currency} = useFareFormatter();
  const isInFront = useIsFocused();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  const {extraServices, baggageSelections, mealSelections} = useAppSelector(selectFlightsState);
  const {is_baggage_available, is_meal_available, baggage, meals} = extraServices ?? {};

  const services = [
    {
      page: 'ExtraBaggage' as const,
      icon: 'luggage',
      title: text('flights_extra_baggage', 'Extra baggage'),
      offers: is_baggage_available ? baggage : undefined,
      isAdded: hasAny(baggageSelections),
    },
    {
      page: 'ExtraMeal' as const,
      icon: 'restaurant-line',
      title: text('flights_extra_meal', 'Meals on board'),
      offers: is_meal_available ? meals : undefined,
      isAdded: hasAny(mealSelections),
    },
  ];

  return (
    <Sheet
      isOpen={isOpen && isInFront}
      title={text('flights_extra_services', 'Add to your flight')}
      isDismissible={!isBusy}
      onClose={onClose}
      footer={
        <PageFooter isFlat>
          <ButtonV2 disabled={isBusy} onPress={onContinue}>
            {text('continue', 'Continue')}
          </ButtonV2>
        </PageFooter>
      }>
      <SheetBody>
        <View style={styles.services}>
          {services.map(({page, icon, title, offers, isAdded}, index) => {
            const price = offers ? lowestPrice(offers) : 0;
            return (
              offers && (
                <View key={page} style={[styles.row, index > 0 && styles.separated]}>
                  <IconBadge name={icon} color={colors.primary} />
                  <View style={styles.words}>
                    <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
                      {title}
                    </CustomText>
                    {price > 0 && (
                      <CustomText type="P2" color={colors.TextUnselected}>
                        {`${text('flights_price_from', 'From')} ${currency(price)}`}
                      </CustomText>
                    )}
                  </View>
                  <ButtonV2
                    size="xs"
                    variant={isAdded ? 'secondary' : 'primary'}
                    isOutlined={isAdded}
                    icon={isAdded ? 'check-line' : 'add-line'}
                    disabled={isBusy}
                    accessibilityLabel={`${isAdded ? text('flights_added', 'Added') : text('add', 'Add')}: ${title}`}
                    onPress={() => navigation.navigate(page)}>
                    {isAdded ? text('flights_added', 'Added') : text('add', 'Add')}
                  </ButtonV2>
                </View>
              )
            );
          })}
          {isBusy && <FlightLoadingBubble type="extras" />}
        </View>
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  /** The bubble that tells of the check needs this height. */
  services: {gap: wp(12), minHeight: wp(164)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(48)},
  separated: {paddingTop: wp(12), borderTopWidth: 1, borderTopColor: colors.background},
  words: {flex: 1, gap: 2},
});
