import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useText} from '@/hooks/useText';
import {hp} from '@/utils/sizing';

import {LocationOnboarding} from './LocationOnboarding';
import {OnboardingFrame} from './OnboardingFrame';
import {useLocationChoice} from './useLocationChoice';

export default function LocationOnboardingScreen() {
  const text = useText();
  const {isAsking, handleLocationPress} = useLocationChoice();
  return (
    <OnboardingFrame
      illustration={<LocationOnboarding />}
      title={text('onboarding_location_title', 'Let us know where you are')}
      description={text(
        'onboarding_location_description',
        'Turn on location or enter your address to see what’s nearby..',
      )}>
      <View style={styles.choices}>
        <ButtonV2 isLoading={isAsking} onPress={() => void handleLocationPress(true)}>
          {text('onboarding_share_location', 'Share Location')}
        </ButtonV2>
        <ButtonV2 variant="secondary" onPress={() => void handleLocationPress(false)}>
          {text('onboarding_enter_address_manually', 'Enter Address Manually')}
        </ButtonV2>
      </View>
    </OnboardingFrame>
  );
}

const styles = StyleSheet.create({choices: {gap: hp(12)}});
