import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {GLYPHS} from '@/components/glyphs';
import {Icon} from '@/components/Icon';
import MovaroProLogo from '@/components/icons/MovaroProLogo';
import PersonPinIcon from '@/components/icons/PersonPinIcon';
import PromoOffer from '@/components/icons/PromoOffer';
import ProSvg from '@/components/icons/ProSvg';
import TreasureStampBadge from '@/components/icons/TreasureStampBadge';
import {colors} from '@/constants/palette';
import {Piece} from '@/screens/devKit/Piece';
import {wp} from '@/utils/sizing';

export function IconsSection() {
  return (
    <>
      <Piece name="Drawings">
        <View style={styles.grid}>
          <MovaroProLogo />
          <ProSvg />
          <PromoOffer width={28} height={28} primaryColor={colors.primary} secondaryColor="white" />
          <PersonPinIcon color={colors.black} />
          <TreasureStampBadge />
        </View>
      </Piece>
      <Piece name="Icon">
        <View style={styles.grid}>
          {Object.keys(GLYPHS).map(name => (
            <View key={name} style={styles.cell}>
              <Icon name={name} />
              <CustomText type="P5" textAlign="center">
                {name}
              </CustomText>
            </View>
          ))}
        </View>
      </Piece>
    </>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: wp(12)},
  cell: {alignItems: 'center', gap: 6, width: wp(68), minHeight: wp(56)},
});
