import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageTitle} from '@/components/headers/PageTitle';
import {CardBones, LoadFailure} from '@/components/LoadStates';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {BG_DEFAULT_V2} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {haptic} from '@/device/haptics';
import {storage} from '@/device/storage';
import {useGo} from '@/hooks/useGo';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {setRewardInfo} from '@/store/home/homeSlice';
import {getRewardStatusAction} from '@/store/home/rewardRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import type {AppDispatch, RootState} from '@/store/store';
import {wp} from '@/utils/sizing';

import {GiftSelectionView} from './boxes/GiftSelectionView';
import {ChallengeContent} from './ChallengeContent';
import {ChallengeHeader} from './ChallengeHeader';
import {GiftAddress} from './GiftAddress';
import {HistoryCard, NoHistory} from './HistoryCard';
import {KEY_ON_BODING, OnBoding, type SheetHandle} from './OnBoding';
import {recordChallengeEvent, selectChallenge} from './shared/challengeFacts';

/** Folds a claimed gift away, and asks for the challenge that follows it. */
const endClaim = (dispatch: AppDispatch, getState: () => RootState) => {
  if (getState().home.reward.reward_info) {
    dispatch(setRewardInfo());
    void dispatch(getRewardStatusAction());
  }
};

/** Neither the system's back nor a swipe leaves the stack. */
function useLockedExit(isLocked: boolean) {
  const navigation = useNavigation();
  useBackRequest(isLocked, () => {});
  useEffect(() => {
    if (!isLocked) {
      return undefined;
    }
    const stack = navigation.getParent();
    stack?.setOptions({gestureEnabled: false});
    return () => stack?.setOptions({gestureEnabled: undefined});
  }, [navigation, isLocked]);
}

/** The gift boxes when they are earned, else the running challenge, else the past ones. */
export default function ChallengeScreen() {
  const text = useText();
  const go = useGo();
  const goBack = useGoBack();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const paddingTop = useBarTop();
  const challenge = useAppSelector(selectChallenge);
  const isPresent = usePresence();
  const onboarding = useRef<SheetHandle>(null);
  const [interactive, setInteractive] = useState(true);
  const [hasPlayed, setPlayed] = useState(false);
  const [areTermsOpen, setTermsOpen] = useState(false);
  useLockedExit(!interactive);

  const {status, failure, retry} = useLoad(signal => {
    dispatch(setRewardInfo());
    return dispatch(getRewardStatusAction(undefined, {signal})).unwrap();
  });
  useEffect(() => () => dispatch(endClaim), [dispatch]);

  // Once a box is chosen the boxes stay, whatever becomes of the record.
  const showsBoxes = hasPlayed || challenge?.can_claim;
  const canExplain = !showsBoxes && Boolean(challenge?.onboarding?.length);
  const explain = useEffectEvent((seen: string | null) => {
    if (seen !== 'true' && isPresent()) {
      onboarding.current?.open();
    }
  });
  useEffect(() => {
    if (canExplain) {
      storage.getItem(KEY_ON_BODING).then(
        seen => explain(seen),
        () => {},
      );
    }
  }, [canExplain]);

  const headerAction = (event: string, action: () => void) => () => {
    recordChallengeEvent(event, challenge);
    haptic('impactLight');
    action();
  };

  function renderBody() {
    if (showsBoxes) {
      return (
        <GiftSelectionView
          onHeaderInteractiveChange={isInteractive => {
            setPlayed(true);
            setInteractive(isInteractive);
          }}
        />
      );
    }
    if (!challenge && status !== 'ready') {
      return status === 'loading' ? (
        <CardBones />
      ) : (
        <LoadFailure message={failure} onRetry={retry} />
      );
    }
    const history = challenge?.challenge_history;
    return (
      <ScrollView contentContainerStyle={[styles.content, {paddingBottom: insets.bottom + wp(16)}]}>
        <GiftAddress challengeId={challenge?.id} />
        {challenge?.bar_count ? (
          <ChallengeContent challenge={challenge} onLearnMore={() => onboarding.current?.open()} />
        ) : (
          (history?.map((entry, index) => <HistoryCard key={index} {...entry} />) ?? <NoHistory />)
        )}
      </ScrollView>
    );
  }

  const termsTitle = challenge?.terms?.title || text('terms_and_conditions', 'Terms & Conditions');
  return (
    <View style={[styles.page, {paddingTop}]}>
      <FocusedStatusBar barStyle="dark-content" />
      <PageTitle title={text('challenge_title', 'Challenge')} />
      <ChallengeHeader
        interactive={interactive}
        handleClose={goBack}
        handleTcPress={
          challenge?.terms?.content
            ? headerAction('challenge_tc_click', () => setTermsOpen(true))
            : undefined
        }
        handleHistoryPress={headerAction('challenge_history_click', () =>
          go('ChallengeModal', 'CHALLENGE_HISTORY'),
        )}
      />
      {renderBody()}
      <OnBoding ref={onboarding} />
      <Sheet isOpen={areTermsOpen} onClose={() => setTermsOpen(false)} title={termsTitle}>
        <SheetBody>
          <CustomText type="P2">{challenge?.terms?.content}</CustomText>
          <ButtonV2 onPress={() => setTermsOpen(false)}>{text('got_it', 'Got it')}</ButtonV2>
        </SheetBody>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: BG_DEFAULT_V2},
  content: {gap: wp(12), paddingHorizontal: wp(16)},
});
