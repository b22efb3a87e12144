import {StyleSheet} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {useText} from '@/hooks/useText';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';

type Props = {top: number; end: number; onPress: () => void};

export function DarkCloseButton({top, end, onPress}: Props) {
  const text = useText();
  return (
    <CircleButtonV2
      size="medium"
      Icon={PearlsIcons.Cross}
      iconColor="white"
      accessibilityLabel={text('close', 'Close')}
      onPress={onPress}
      style={[styles.close, {top, end}]}
    />
  );
}

const styles = StyleSheet.create({
  close: {position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.32)'},
});
