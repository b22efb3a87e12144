import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {PageFooter} from '@/components/PageFooter';
import {SectionCard} from '@/components/SectionCard';
import {colors} from '@/constants/palette';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {wp} from '@/utils/sizing';

export function CardsSection() {
  return (
    <>
      <CardPiece />
      <FooterPiece />
      <SectionCardPiece />
    </>
  );
}

function CardPiece() {
  const {values, controls} = useControls({title: 'Your stay', subtitle: '2 nights, 2 adults'});
  return (
    <Piece name="Card" ground="grey" controls={controls}>
      <Card {...values}>
        <View style={styles.content} />
      </Card>
    </Piece>
  );
}

function FooterPiece() {
  const {values, controls} = useControls({
    hasTotal: true,
    hasSecond: false,
    total: 'QAR 1,250',
    was: 'QAR 1,400',
    note: '2 nights, taxes included',
  });
  const {hasTotal, hasSecond, ...amounts} = values;
  return (
    <Piece name="PageFooter" ground="grey" isWide controls={controls}>
      <PageFooter {...(hasTotal && amounts)}>
        <ButtonV2 size="medium">Continue</ButtonV2>
        {hasSecond && !hasTotal && (
          <ButtonV2 size="medium" variant="secondary">
            Not now
          </ButtonV2>
        )}
      </PageFooter>
    </Piece>
  );
}

function SectionCardPiece() {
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
