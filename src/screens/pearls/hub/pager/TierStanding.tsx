import {StyleSheet} from 'react-native';

import {Reveal} from '@/components/Reveal';
import {useText} from '@/hooks/useText';
import {ProgressV2} from '@/screens/pearls/hub/progress/ProgressV2';
import {GradientText} from '@/screens/pearls/look/GradientText';
import {useTier} from '@/screens/pearls/useTier';
import {useAppSelector} from '@/store/hooks';
import {selectInViewTierBubbles} from '@/store/pearls/pearlsSelectors';
import {selectLocale} from '@/store/splash/splashSlice';
import {hp} from '@/utils/sizing';

import {Bubble} from './Bubble';
import {useGreeting} from './useGreeting';

/** What stands below the pearls: the greeting while it lasts, then the progress and a word on the tier. */
export function TierStanding() {
  const text = useText();
  const greeting = useGreeting();
  const bubble = useAppSelector(selectInViewTierBubbles);
  const {isTierUnlocked} = useTier();
  // The operator hides this title with an empty text.
  const hasTitle = useAppSelector(state => selectLocale(state)?.your_level_is_higher !== '');

  if (greeting) {
    return (
      <Reveal style={styles.greeting}>
        <GradientText text={greeting} />
      </Reveal>
    );
  }
  return (
    <>
      <ProgressV2 />
      {isTierUnlocked ? (
        <Reveal style={styles.passed}>
          <GradientText
            text={hasTitle ? text('your_level_is_higher', 'Your level is higher') : ''}
          />
        </Reveal>
      ) : (
        bubble && <Bubble bubble={bubble} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  greeting: {marginVertical: hp(45)},
  passed: {marginTop: hp(16), marginBottom: hp(24)},
});
