import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {SectionCard} from '@/components/SectionCard';
import {BORDER, colors, PRIMARY, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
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
export function DrawRow({title, subtitle, icon, endText, hasLine, onPress}: RowProps) {
  const content = (
    <>
      {icon && <Icon name={icon} size={wp(24)} color={PRIMARY} />}
      <View style={styles.words}>
        <CustomText type="P2_MEDIUM">{title}</CustomText>
        <CustomText type="P3" color={colors.secondary.text}>
          {subtitle}
        </CustomText>
      </View>
      {endText ? (
        <CustomText type="P3_MEDIUM">{endText}</CustomText>
      ) : (
        onPress && (
          <Icon
            name={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
            size={wp(20)}
            color={colors.secondary.text}
          />
        )
      )}
    </>
  );
  const style = [styles.row, hasLine && styles.line];
  return onPress ? (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={style}>
      {content}
    </TouchableOpacity>
  ) : (
    <View style={style}>{content}</View>
  );
}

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
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), paddingVertical: wp(12)},
  line: {borderTopWidth: 1, borderColor: BORDER},
  title: {paddingHorizontal: 0},
  words: {flex: 1, gap: wp(2)},
});
