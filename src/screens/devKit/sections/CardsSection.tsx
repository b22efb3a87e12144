import {StyleSheet, View} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {colors} from '@/constants/palette';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {wp} from '@/utils/sizing';

export function CardsSection() {
  const {values, controls} = useControls({
    showMore: true,
    showMoreV2: false,
    showClose: false,
    fullFlow: false,
    isRounded: true,
    noVerticalMargin: false,
    isActive: true,
    titleAlign: oneOf('left', 'center'),
    title: 'Order again',
    description: '',
  });
  return (
    <Piece name="SectionCard" ground="grey" controls={controls}>
      <SectionCard {...values}>
        <View style={styles.content} />
      </SectionCard>
    </Piece>
  );
}

const styles = StyleSheet.create({
  content: {height: wp(80), borderRadius: wp(16), backgroundColor: colors.background},
});
