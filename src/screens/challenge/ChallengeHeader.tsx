import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {BAR_END, BAR_SIDE} from '@/components/headers/barPlace';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

type Props = {
  handleClose: () => void;
  /** Absent as long as there are no terms to read. */
  handleTcPress?: () => void;
  handleHistoryPress: () => void;
  interactive?: boolean;
};

export function ChallengeHeader({
  handleClose,
  handleTcPress,
  handleHistoryPress,
  interactive = true,
}: Props) {
  const text = useText();
  const small = {variant: 'default', size: 'small', disabled: !interactive} as const;
  return (
    <View style={styles.row}>
      <CircleButtonV2
        iconName={isRTL() ? 'ri-arrow-right-s-line' : 'ri-arrow-left-s-line'}
        variant={interactive ? 'default' : 'transparent'}
        disabled={!interactive}
        accessibilityLabel={text('back', 'Back')}
        onPress={handleClose}
      />
      <View style={styles.space} />
      <ButtonV2 {...small} onPress={handleHistoryPress}>
        {text('history', 'History')}
      </ButtonV2>
      {handleTcPress && (
        <ButtonV2 {...small} onPress={handleTcPress}>
          {text('tnc', 'T&C')}
        </ButtonV2>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    paddingHorizontal: BAR_SIDE,
    paddingBottom: BAR_END,
  },
  space: {flex: 1},
});
