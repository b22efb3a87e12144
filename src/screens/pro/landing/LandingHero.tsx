import {letterRoom} from '@brevant/design-system';
import {Pressable, StyleSheet} from 'react-native';

import {PageHeading} from '@/components/headers/PageHeading';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {parseSubscriptText} from '@/screens/pro/markedTexts';
import {ProHero} from '@/screens/pro/parts/ProHero';
import {StruckText} from '@/screens/pro/parts/StruckText';
import {useProNavigation} from '@/screens/pro/useProNavigation';
import {selectProType} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {selectProSubscription} from '@/store/proSubscription/proSubscriptionSlice';

import {AnimatedBanner} from './AnimatedBanner';

/** The headline, and the trial offer; a member gets the way to their plan in its place. */
export function LandingHero({isSheetOpen}: {isSheetOpen: boolean}) {
  const text = useText();
  const navigation = useProNavigation();
  const {header, free_trial} = useAppSelector(selectProSubscription);
  const isMember = Boolean(useAppSelector(selectProType));
  const line = isMember
    ? text('pro_see_my_plan', 'You are a Pro member. See your plan')
    : (free_trial?.description ?? '');
  return (
    <ProHero>
      {header?.image ? (
        <Picture source={{uri: header.image}} resizeMode="contain" style={styles.picture} />
      ) : null}
      {header && (
        <>
          <PageHeading type="H2" textAlign="center" style={letterRoom}>
            {header.title}
          </PageHeading>
          <StruckText
            type="P1"
            textAlign="center"
            color={colors.TextUnselected}
            segments={parseSubscriptText(header.description)}
          />
        </>
      )}
      <AnimatedBanner isShown={line !== '' && !isSheetOpen}>
        <Pressable
          accessibilityRole={isMember ? 'button' : undefined}
          disabled={!isMember}
          onPress={() => navigation.navigate('PRO_SUBSCRIPTION_DETAILS')}
          style={[styles.offer, {backgroundColor: colors.app.pro.dark}]}>
          {free_trial?.icon ? (
            <Picture source={{uri: free_trial.icon}} style={styles.icon} />
          ) : null}
          <StruckText
            type="P3_BOLD"
            line={2}
            color={colors.white}
            segments={parseSubscriptText(line)}
          />
        </Pressable>
      </AnimatedBanner>
    </ProHero>
  );
}

const styles = StyleSheet.create({
  picture: {width: 112, height: 112},
  offer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
  },
  icon: {width: 28, height: 28},
});
