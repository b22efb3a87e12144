import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {OptionRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {openOutside} from '@/device/links';
import {useText} from '@/hooks/useText';
import type {FlightOffer} from '@/records/flight';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {wp} from '@/utils/sizing';

import {
  buildFareRuleLinks,
  fareRuleFacts,
  getFullFareRulesDetailContent,
  getPenaltyTables,
  ruleChecksOf,
} from './fareRules';
import {FareRulesText} from './FareRulesText';
import {PenaltyTableView} from './PenaltyTableView';

type Props = {
  isOpen: boolean;
  rules: Record<string, unknown>;
  flight: Pick<FlightOffer, 'itinerary'> | null;
  onClose: () => void;
};

const event = eventsOf('Fare Rules');

const RuleCheckItem = ({label, isAllowed}: {label: string; isAllowed: boolean}) => {
  const text = useText();
  const state = isAllowed ? text('flights_allowed', 'Yes') : text('flights_not_allowed', 'No');
  return (
    <View accessible accessibilityLabel={`${label}: ${state}`} style={styles.check}>
      <View style={[styles.box, !isAllowed && styles.refused]}>
        <Icon name={isAllowed ? 'check' : 'close'} size={14} color={colors.white} />
      </View>
      <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
        {label}
      </CustomText>
    </View>
  );
};

/** What a change or a refund costs, in whichever form the airline tells it. */
export function FareRulesModal({isOpen, rules, flight, onClose}: Props) {
  const text = useText();
  const {show_penalty_table, unstructured_rules} = fareRuleFacts(rules);
  const tables = show_penalty_table ? getPenaltyTables(rules, flight, text) : [];
  const words = unstructured_rules ?? getFullFareRulesDetailContent({}, rules);
  useEffect(() => {
    if (isOpen) {
      event('flights_fare_rules_modal_opened', fareRuleFacts(rules));
    }
    // Once for each showing, whatever is drawn meanwhile.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, [isOpen]);

  return (
    <Sheet isOpen={isOpen} title={text('flights_fare_rules', 'Fare rules')} onClose={onClose}>
      <SheetBody>
        {ruleChecksOf(rules, text).map(check => (
          <RuleCheckItem key={check.label} {...check} />
        ))}
        {tables.map(table => (
          <PenaltyTableView key={table.id} table={table} />
        ))}
        {tables.length === 0 && words !== '' && <FareRulesText content={words} />}
        {buildFareRuleLinks(rules, text).map(({url, label, analyticKey}) => (
          <OptionRow
            key={url}
            icon="share-box"
            title={label}
            onPress={() => {
              event('flights_fare_rules_link_clicked', {
                fare_rules_link: url,
                component: analyticKey,
                url,
              });
              void openOutside(url);
            }}
          />
        ))}
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  check: {flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(32)},
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderRadius: 6,
    backgroundColor: '#0F9B46',
  },
  refused: {backgroundColor: colors.danger},
});
