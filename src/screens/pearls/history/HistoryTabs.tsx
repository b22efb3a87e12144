import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {shadows} from '@/components/theme/shadows';
import {useText} from '@/hooks/useText';
import type {PearlTransactionType} from '@/records/pearlsClub';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {wp} from '@/utils/sizing';

const tabs = [
  {type: 'earn', labelKey: 'earned', fallback: 'Earned'},
  {type: 'redeem', labelKey: 'used', fallback: 'Used'},
  {type: 'expired', labelKey: 'expired', fallback: 'Expired'},
] as const;

type Props = {activeType: PearlTransactionType; onChange: (type: PearlTransactionType) => void};

export function HistoryTabs({activeType, onChange}: Props) {
  const text = useText();
  return (
    <View accessibilityRole="tablist" style={styles.track}>
      {tabs.map(({type, labelKey, fallback}) => (
        <Pressable
          key={type}
          accessibilityRole="tab"
          aria-selected={type === activeType}
          onPress={() => onChange(type)}
          style={[styles.tab, type === activeType && styles.active]}>
          <CustomText
            type="P2_MEDIUM"
            fontSize={wp(14)}
            lineHeight={wp(16)}
            textAlign="center"
            color={type === activeType ? pearlsTheme.text : pearlsTheme.text_tertiary}>
            {text(labelKey, fallback)}
          </CustomText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    height: wp(44),
    marginHorizontal: wp(16),
    padding: wp(4),
    borderRadius: wp(22),
    backgroundColor: pearlsTheme.surface_secondary,
  },
  tab: {flex: 1, justifyContent: 'center', borderRadius: wp(18)},
  active: {backgroundColor: pearlsTheme.surface, ...shadows.card},
});
