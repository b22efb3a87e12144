import {StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageHeading} from '@/components/headers/PageHeading';
import {List} from '@/components/List';
import {Waiting} from '@/components/LoadStates';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import type {Invite, InviteStep} from '@/records/invite';
import {LandingSkeletonLayout} from '@/screens/homeSections/shared/LandingSkeletonLayout';
import {updateAnimatedTopBar} from '@/store/app/appSlice';
import {useAppDispatch} from '@/store/hooks';
import {setInviteFriendModalAction} from '@/store/modal/modalSlice';
import {hp, wp} from '@/utils/sizing';

import {AnimatedTopNavBar} from './AnimatedTopNavBar';
import {InviteFriend} from './InviteFriend';
import {StepCard} from './StepCard';
import {useInvite} from './useInvite';

const HEADER = 'header';
const IN_SIGHT = {itemVisiblePercentThreshold: 55};

/** The customer's code for friends, who has used it, and what that has earned. */
export default function InviteScreen() {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const insets = useSafeAreaInsets();
  const scrollY = useSharedValue(0);
  const {invite, isLoading, attempt, retry} = useInvite();
  const rows: (InviteStep | typeof HEADER)[] = [HEADER, ...(invite?.steps ?? [])];

  return (
    <View style={styles.page}>
      <FocusedStatusBar barStyle="dark-content" />
      <List
        data={rows}
        recycle={false}
        keyExtractor={(_, index) => String(index)}
        renderItem={({item, index}) =>
          item === HEADER ? <Header invite={invite} /> : <StepCard step={item} position={index} />
        }
        gap={hp(12)}
        scrollOffset={scrollY}
        viewabilityConfig={IN_SIGHT}
        onViewableItemsChanged={({viewableItems}) =>
          dispatch(updateAnimatedTopBar(viewableItems.some(({index}) => index === 0)))
        }
        contentContainerStyle={{paddingBottom: insets.bottom + hp(24)}}
      />
      {isLoading && (
        <View style={styles.skeleton}>
          <Waiting key={attempt} onRetry={retry}>
            <LandingSkeletonLayout />
          </Waiting>
        </View>
      )}
      <AnimatedTopNavBar
        scrollY={scrollY}
        isBackButtonEnabled
        isInfoEnabled={Boolean(invite?.onBoarding.length)}
        onBackPress={goBack}
        onInfoPress={() => dispatch(setInviteFriendModalAction({inviteFriendModal: true}))}
      />
      <InviteFriend />
    </View>
  );
}

const Header = ({invite}: {invite?: Invite}) => (
  <View>
    <Picture source={invite?.headerImage} style={styles.picture} />
    <View style={styles.words}>
      <CustomText type="P2_MEDIUM" color={colors.primary}>
        {invite?.superText}
      </CustomText>
      <PageHeading type="H2" color={colors.TextSelected}>
        {invite?.title}
      </PageHeading>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  skeleton: {position: 'absolute', inset: 0, overflow: 'hidden', backgroundColor: colors.white},
  picture: {width: '100%', height: hp(230)},
  words: {gap: hp(4), paddingTop: hp(20), paddingBottom: hp(4), paddingHorizontal: wp(20)},
});
