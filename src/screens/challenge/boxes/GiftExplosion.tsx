import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeIn, ZoomIn} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {colors, WHITE} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {GiftInfo} from '@/records/challenge';
import {useGiftAddress} from '@/screens/challenge/GiftAddress';
import {GiftBox} from '@/screens/challenge/svg/GiftBox';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {useAfter} from './reveal';

const USUAL_BACKGROUND = `${SERVICE_HOSTS.static}public/assets/images/product-winning-bg-en-20260420110057.png`;

export const winBackground = (challenge: GiftInfo) => challenge.reward_bg_img || USUAL_BACKGROUND;

type Props = {
  /** The one that the gift was won in. */
  challenge: GiftInfo;
  image?: string;
  title?: string;
  isAudioReveal?: boolean;
};

/** The won gift, and the way to it. */
export function GiftExplosion({challenge, image, title, isAudioReveal = false}: Props) {
  const text = useText();
  const go = useGo();
  const navigation = useNavigation();
  const postClaim = useAppSelector(state => state.home.postClaim);
  const {request, chooseAddress} = useGiftAddress(challenge.id);
  const showsFollowUp = useAfter(isAudioReveal ? 2000 : 3000);

  function follow() {
    switch (request ? 'address' : (postClaim?.navigate_to ?? '')) {
      case 'address':
        return chooseAddress();
      case 'voucher':
        return go('Common', 'Vouchers');
      case 'pro':
        return go('MOVARO_PRO', 'PRO_SUBSCRIPTION_DETAILS');
      case 'wallet':
        return navigation.navigate('Wallet', {source: 'challenge screen'});
    }
  }

  return (
    <Animated.View
      entering={isAudioReveal ? FadeIn.duration(500) : ZoomIn.duration(250).delay(1000)}
      style={styles.view}>
      <CustomText type="H2" textAlign="center" accessibilityRole="header" aria-live="polite">
        {title || text('challenge_you_won', 'You have won')}
      </CustomText>
      <View style={styles.stage}>
        <Picture source={winBackground(challenge)} style={StyleSheet.absoluteFill} />
        <View style={styles.gift}>
          {image ? (
            <Picture source={image} resizeMode="contain" style={StyleSheet.absoluteFill} />
          ) : (
            <GiftBox />
          )}
        </View>
      </View>
      <View style={styles.room}>
        {showsFollowUp && postClaim?.btn_text ? (
          <Animated.View entering={ZoomIn.duration(250)} style={styles.followUp}>
            <ButtonV2 variant="secondary" size="medium" onPress={follow}>
              {postClaim.btn_text}
            </ButtonV2>
            <CustomText type="P3" textAlign="center" color={colors.secondary.text}>
              {postClaim.description}
            </CustomText>
          </Animated.View>
        ) : null}
      </View>
    </Animated.View>
  );
}

const centred = {alignItems: 'center', justifyContent: 'center'} as const;

const styles = StyleSheet.create({
  view: {
    ...centred,
    position: 'absolute',
    inset: 0,
    borderTopStartRadius: wp(32),
    borderTopEndRadius: wp(32),
    backgroundColor: WHITE,
    gap: wp(24),
    padding: wp(16),
  },
  stage: {...centred, width: wp(300), height: wp(300), borderRadius: wp(40), overflow: 'hidden'},
  gift: {
    width: wp(212),
    height: wp(212),
    borderRadius: wp(32),
    borderCurve: 'continuous',
    backgroundColor: WHITE,
    overflow: 'hidden',
  },
  room: {width: wp(300), minHeight: wp(100)},
  followUp: {gap: wp(12)},
});
