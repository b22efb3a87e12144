import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors, WHITE} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import type {GiftInfo} from '@/records/challenge';
import {useAppSelector} from '@/store/hooks';
import {selectGamificationReferralEnabled} from '@/store/splash/splashSlice';
import {wp} from '@/utils/sizing';

import {ChallengeInviteBlock} from './invite/ChallengeInviteBlock';
import {PlatformHorizontal} from './PlatformHorizontal';
import {ChallengeItem} from './shared/ChallengeItem';

type Props = {challenge: GiftInfo; onLearnMore: () => void};

/** A challenge that is under way: its progress, where to order, and what there is to win. */
export function ChallengeContent({challenge, onLearnMore}: Props) {
  const go = useGo();
  const hasReferrals = useAppSelector(selectGamificationReferralEnabled);
  const {invite, show_platforms, includedGifts: gifts, onboarding} = challenge;
  return (
    <>
      <ChallengeItem
        challengScreen
        onPressLearnMore={onboarding?.length ? onLearnMore : undefined}
      />
      {hasReferrals && invite && (
        <ChallengeInviteBlock
          title={invite.title}
          subtitle={invite.description}
          buttonLabel={invite.button_text}
          onPress={() => go('ChallengeModal', 'challengeInvite')}
        />
      )}
      {show_platforms && <PlatformHorizontal />}
      {gifts && (
        <View style={styles.card}>
          <CustomText type="H5" accessibilityRole="header">
            {gifts.title}
          </CustomText>
          <CustomText type="P3" color={colors.secondary.text}>
            {gifts.description}
          </CustomText>
          <View style={styles.grid}>
            {gifts.items?.map(({id, image, title}, index) => (
              <View key={id ?? `at ${index}`} style={styles.gift}>
                <Picture source={image} resizeMode="contain" style={styles.picture} />
                <CustomText type="P3_MEDIUM" textAlign="center" line={2}>
                  {title}
                </CustomText>
              </View>
            ))}
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: {gap: wp(4), padding: wp(16), borderRadius: wp(24), backgroundColor: WHITE},
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  gift: {alignItems: 'center', gap: wp(4), width: '33.33%', padding: wp(4), paddingTop: wp(12)},
  picture: {width: wp(64), height: wp(64)},
});
