import {typography} from '@brevant/design-system';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';

export type Instalment = {label?: string; value?: string};

type Props = {schedule: Instalment[]; contentStyle?: StyleProp<ViewStyle>};

export function PayLaterScheduleRow({schedule, contentStyle}: Props) {
  const {colors} = useDesignSystem();
  if (schedule.length === 0) {
    return null;
  }
  return (
    <View style={[styles.row, contentStyle]}>
      {schedule.map(({label, value}, index) => (
        <View key={`${label}-${index}`} style={styles.column}>
          <View
            style={[
              styles.bar,
              {backgroundColor: colors[index === 0 ? 'surface/brand-base' : 'surface/tertiary']},
            ]}
          />
          <View style={styles.texts}>
            {label ? (
              <TokenText type={typography.bodyS.bold} isCentred allowFontScaling={false}>
                {label}
              </TokenText>
            ) : null}
            {value ? (
              <TokenText
                type={typography.bodyS.regular}
                color="text/secondary"
                isCentred
                allowFontScaling={false}>
                {value}
              </TokenText>
            ) : null}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 4},
  column: {flex: 1, gap: 4},
  bar: {height: 8, borderRadius: 4},
  texts: {gap: 2},
});
