import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import AnalyticService from '@/services/analytics/AnalyticService';
import {formatPearlCount} from '@/shop/pearls/pearlFigures';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {pearlUserTierConfigurationAction} from '@/store/pearls/clubRequests';
import {selectCurrentTierDetails} from '@/store/pearls/pearlsSelectors';
import {selectPearls} from '@/store/pearls/pearlsSlice';
import {wp} from '@/utils/sizing';

import {selectIsPearlMember} from './membership';
import {usePearlsLanding} from './usePearlsLanding';

type Styled = {style?: StyleProp<ViewStyle>};
type Pressed = Styled & {onPress: () => void};

/** A member's tier and balance; for anybody else the invitation to join. */
export function AccountPearlsCard({style}: Styled) {
  const text = useText();
  const go = useGo();
  const isMember = useAppSelector(selectIsPearlMember);
  const loyalty = useAppSelector(selectPearlLoyaltyData);
  const tier = useAppSelector(selectCurrentTierDetails);
  const joinImage = useAppSelector(state => selectPearls(state).join_club_image);
  usePearlsLanding(isMember);
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // An order may have been delivered since the balance was read.
  useEffect(() => {
    if (isMember && isFocused) {
      void dispatch(pearlUserTierConfigurationAction());
    }
  }, [isMember, isFocused, dispatch]);

  const open = () => {
    AnalyticService.recordEvent('loyalty_account_card_click', null, {is_member: isMember});
    haptic('impactLight');
    if (isMember) {
      go('PEARL_NAVIGATOR', 'PEARL_GAME_HUB');
    } else {
      go('PEARL_NAVIGATOR', 'PEARL_onboarding', {source: 'profile'});
    }
  };
  return isMember ? (
    <AccountPearlsTierCard
      pearlSource={tier?.image}
      tierName={tier?.name || loyalty?.tier_name || ''}
      pearlsLabel={`${formatPearlCount(loyalty?.available_pearls ?? 0)} ${text('pearls', 'pearls')}`}
      onPress={open}
      style={style}
    />
  ) : (
    <AccountPearlsJoinCard imageUrl={joinImage} onPress={open} style={style} />
  );
}

type TierProps = Pressed & {pearlSource?: string; tierName: string; pearlsLabel: string};

const AccountPearlsTierCard = ({pearlSource, tierName, pearlsLabel, onPress, style}: TierProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.85}
    onPress={onPress}
    style={[styles.card, styles.tier, style]}>
    {pearlSource ? <Picture source={pearlSource} style={styles.pearl} /> : null}
    <View style={styles.words}>
      <CustomText type="AEONIK_BLACK" line={1} fontSize={wp(16)} lineHeight={wp(20)}>
        {tierName}
      </CustomText>
      <CustomText type="P3" line={1} color={pearlsTheme.text_muted}>
        {pearlsLabel}
      </CustomText>
    </View>
  </TouchableOpacity>
);

function AccountPearlsJoinCard({imageUrl, onPress, style}: Pressed & {imageUrl?: string}) {
  const text = useText();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text('home_join_club', 'Join the pearls club')}
      activeOpacity={0.85}
      onPress={onPress}
      style={[styles.card, style]}>
      <Picture source={imageUrl || undefined} style={StyleSheet.absoluteFill} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: wp(56),
    overflow: 'hidden',
    borderRadius: wp(32),
    backgroundColor: pearlsTheme.surface_secondary,
  },
  tier: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    padding: wp(8),
    paddingEnd: wp(12),
  },
  pearl: {width: wp(40), height: wp(40), borderRadius: wp(20)},
  words: {flex: 1},
});
