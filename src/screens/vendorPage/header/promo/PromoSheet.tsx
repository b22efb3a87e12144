import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {PromoLabel} from '@/records/vendorPage';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {getColorAndIcons} from './getColorAndIcons';
import {isOfType, PromoType} from './labelKinds';
import {PromoDetails} from './PromoDetails';

type Props = {label: PromoLabel; onClose: () => void};

/** How far the treasure's picture stands out above its sheet. */
const OVERHANG = hp(80);

function IconSquare({label}: {label: PromoLabel}) {
  const {IconBG, IconComponent} = getColorAndIcons(label.promoType, wp(52));
  return <View style={[styles.square, {backgroundColor: IconBG}]}>{IconComponent}</View>;
}

function ModalView({label, onClose}: Props) {
  const text = useText();
  return (
    <View style={styles.content}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={text('Close', 'Close')}
        hitSlop={50}
        onPress={onClose}
        style={styles.cross}>
        <Icon name="close-line" size={wp(28)} color="black" />
      </TouchableOpacity>
      {label.icon ? (
        <Picture source={label.icon} resizeMode="contain" style={styles.picture} />
      ) : (
        <IconSquare label={label} />
      )}
      <CustomText type="H3_SB" textAlign="center" accessibilityRole="header">
        {label.label}
      </CustomText>
      <View style={styles.divider} />
      <PromoDetails label={label} isTreasure={false} onCopied={onClose} />
    </View>
  );
}

function RenderTreasurePromoPopup({label, onClose}: Props) {
  const text = useText();
  const isMirrored = useAppSelector(state => state.splash.splashData.language_direction === 'rtl');
  return (
    <View style={[styles.content, styles.treasure, Boolean(label.icon) && styles.belowPicture]}>
      <Gradient colors={['#9719B9', '#9719B9', '#8F37DD']} style={styles.ground} />
      {label.icon ? (
        <Picture
          source={label.icon}
          resizeMode="contain"
          contentPosition="top"
          style={[styles.standingOut, isMirrored && styles.mirrored]}
        />
      ) : (
        <View style={styles.roomy}>
          <IconSquare label={label} />
        </View>
      )}
      <CustomText type="H3_SB" color="white" textAlign="center" accessibilityRole="header">
        {label.label}
      </CustomText>
      <PromoDetails label={label} isTreasure onCopied={onClose} />
      <ButtonV2 size="medium" onPress={onClose}>
        {text('Close', 'Close')}
      </ButtonV2>
    </View>
  );
}

/** The conditions of the label that was tapped; closed without one. */
export function PromoSheet({label, onClose}: {label?: PromoLabel; onClose: () => void}) {
  const isTreasure = label !== undefined && isOfType(label, PromoType.TREASURE);
  const Layout = isTreasure ? RenderTreasurePromoPopup : ModalView;
  return (
    <Sheet
      isOpen={Boolean(label)}
      onClose={onClose}
      label={label?.label}
      handle="none"
      backgroundColor={isTreasure ? 'transparent' : colors.white}
      cornerRadius={isTreasure ? 0 : undefined}>
      {label && <Layout label={label} onClose={onClose} />}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {gap: wp(16), padding: wp(12), paddingBottom: hp(40)},
  cross: {alignSelf: 'flex-start', margin: wp(4), marginBottom: -wp(16)},
  picture: {alignSelf: 'center', width: wp(140), height: wp(140)},
  square: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(84),
    height: wp(84),
    borderRadius: 18,
  },
  divider: {height: 1, backgroundColor: colors.secondary.extraLight},
  treasure: {paddingTop: 0},
  ground: {
    position: 'absolute',
    inset: 0,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    overflow: 'hidden',
  },
  // A sheet clips what scrolls in it, so the room for the picture lies inside.
  belowPicture: {marginTop: OVERHANG},
  standingOut: {alignSelf: 'center', width: hp(241), height: hp(323), marginTop: -OVERHANG},
  mirrored: {transform: [{scaleX: -1}]},
  roomy: {marginTop: hp(50), marginBottom: hp(60) - wp(16)},
});
