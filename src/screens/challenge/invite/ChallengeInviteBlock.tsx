import {ButtonPrimary, typography} from '@brevant/design-system';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {wp} from '@/utils/sizing';

type Props = {
  title?: string;
  subtitle?: string;
  buttonLabel?: string;
  onPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ChallengeInviteBlock({
  title = 'Invite a friend. Skip a box',
  subtitle = 'When a new friend’s first QAR 50+ order is delivered',
  buttonLabel = 'Invite friends',
  style,
  ...button
}: Props) {
  const {colors, isArabic} = useDesignSystem();
  return (
    <View style={[styles.card, {backgroundColor: colors['surface/brand-strong']}, style]}>
      <View style={styles.words}>
        <TokenText type={typography.bodyM.bold} color="text/base-inverse">
          {title}
        </TokenText>
        <TokenText type={typography.bodyS.regular} color="text/base-inverse">
          {subtitle}
        </TokenText>
      </View>
      <ButtonPrimary {...button} fullWidth label={buttonLabel} arabic={isArabic} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: wp(12), padding: wp(16), borderRadius: wp(24)},
  words: {gap: wp(4)},
});
