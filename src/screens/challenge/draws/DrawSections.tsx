import {StyleSheet, View} from 'react-native';

import {OptionRow} from '@/components/OptionRow';
import {SectionCard} from '@/components/SectionCard';
import {BORDER, PRIMARY, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {DrawRules, PastDraw, Winner} from '@/records/draws';
import {wp} from '@/utils/sizing';

const RULE_ICONS: Partial<Record<string, string>> = {
  order: 'shopping-bag-line',
  weekly: 'calendar-line',
  monthly: 'gift-line',
};

export function useOpenWinners() {
  const go = useGo();
  return (winners: {title: string; winners: Winner[]}) => {
    haptic('impactMedium');
    go('DrawCouponModal', 'WinnersListModal', {winners});
  };
}

type RowProps = {
  title: string;
  subtitle?: string;
  icon?: string;
  endText?: string;
  hasLine: boolean;
  onPress?: () => void;
};

/** A rule, a past draw or a winner. One that opens something and has no `endText` shows a chevron. */
export const DrawRow = ({endText, hasLine, ...row}: RowProps) => (
  <OptionRow
    {...row}
    iconColor={PRIMARY}
    value={endText}
    isAction={Boolean(endText)}
    style={[styles.row, hasLine && styles.line]}
  />
);

export function RulesComponent({rules}: {rules?: DrawRules}) {
  const openWinners = useOpenWinners();
  return (
    rules && (
      <SectionCard
        title={rules.title}
        titleAlign="left"
        description={rules.description}
        backgroundColor={WHITE}
        titleContainerStyle={styles.title}
        noVerticalMargin>
        <View>
          {rules.list.map((rule, index) => (
            <DrawRow
              key={index}
              icon={RULE_ICONS[rule.id ?? ''] ?? 'coupon-line'}
              title={rule.title}
              subtitle={rule.subtitle || rule.description}
              hasLine={index > 0}
              onPress={rule.winners.length > 0 ? () => openWinners(rule) : undefined}
            />
          ))}
        </View>
      </SectionCard>
    )
  );
}

export function DrawHistory({title, list}: {title: string; list: PastDraw[]}) {
  const openWinners = useOpenWinners();
  return (
    <SectionCard
      title={title}
      titleAlign="left"
      backgroundColor={WHITE}
      titleContainerStyle={styles.title}
      noVerticalMargin>
      <View>
        {list.map(({type, prize, date, winner, winners}, index) => (
          <DrawRow
            key={index}
            title={`${type} · ${prize}`}
            subtitle={date}
            endText={winner}
            hasLine={index > 0}
            onPress={winners.length > 0 ? () => openWinners({title: type, winners}) : undefined}
          />
        ))}
      </View>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  row: {paddingVertical: wp(8)},
  line: {borderTopWidth: 1, borderColor: BORDER},
  title: {paddingHorizontal: 0},
});
