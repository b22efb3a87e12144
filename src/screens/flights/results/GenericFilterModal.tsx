import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {ChoiceRow} from '@/components/ChoiceRow';
import {CustomText} from '@/components/CustomText';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import {ServerPicture} from '@/screens/flights/pieces/ServerPicture';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

import {firstSelection, isSingle, toggled} from './filterSelection';

type Props = {route: {params: HospitalityParams['GenericFilter']}};

const LOGO = 28;

/** One filter, or the order. The page below hears of the choice only on the main button. */
export default function GenericFilterModal({route}: Props) {
  const {filterKey, filterConfig: config, currentSelection, onApply} = route.params;
  const {label, values, show_image, show_secondary_text} = config;
  const text = useText();
  const goBack = useGoBack();
  const isOne = isSingle(config);
  const [selection, setSelection] = useState(() => firstSelection(config, currentSelection));

  const record = (event: string, component: string, value?: string) =>
    AnalyticService.recordEvent(`flights_generic_filter_${event}`, null, {
      'Screen Name': 'Generic Filter',
      component,
      ...(component !== 'backdrop' && {filter_key: filterKey}),
      ...(value !== undefined && {value}),
    });

  return (
    <Sheet
      isOpen
      title={label || text('flights_filter', 'Filter')}
      onClose={cause => {
        if (cause === 'overlay') {
          record('backdrop_clicked', 'backdrop');
        }
        goBack();
      }}
      footer={
        <PageFooter>
          <ButtonV2
            onPress={() => {
              record('apply_clicked', 'apply_button');
              haptic('impactMedium');
              goBack();
              onApply(selection);
            }}>
            {isOne ? text('flights_apply', 'Apply') : text('flights_show_results', 'Show results')}
          </ButtonV2>
          <ButtonV2
            variant="secondary"
            onPress={() => {
              record('clear_clicked', 'clear_all');
              haptic('impactLight');
              setSelection(firstSelection(config, null));
            }}>
            {isOne ? text('flights_reset', 'Reset') : text('flights_clear_all', 'Clear all')}
          </ButtonV2>
        </PageFooter>
      }>
      <SheetBody>
        {values.map(option => (
          <ChoiceRow
            key={option.value}
            isMultiple={!isOne}
            title={option.label}
            subtitle={show_secondary_text ? option.secondary_text : undefined}
            lead={
              show_image && (
                <View style={styles.logo}>
                  <ServerPicture
                    address={option.logo}
                    size={wp(LOGO)}
                    placeholder={
                      <CustomText type="P4" line={1} color={colors.TextUnselected}>
                        {option.value}
                      </CustomText>
                    }
                  />
                </View>
              )
            }
            isChosen={
              Array.isArray(selection)
                ? selection.includes(option.value)
                : selection === option.value
            }
            onPress={() => {
              record('option_selected', 'filter_option', option.value);
              setSelection(toggled(selection, option.value));
            }}
          />
        ))}
        {values.length === 0 && (
          <CustomText type="P1" textAlign="center" color={colors.TextUnselected}>
            {text('flights_no_options_available', 'No options available')}
          </CustomText>
        )}
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  logo: {alignItems: 'center', justifyContent: 'center', width: wp(LOGO), height: wp(LOGO)},
});
