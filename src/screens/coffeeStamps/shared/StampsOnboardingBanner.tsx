import {useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';

import {Picture} from '@/components/Picture';
import type {SectionKind} from '@/constants/listing';
import {haptic} from '@/device/haptics';
import type {SectionOf} from '@/records/listing';
import {StampsOnboardingPopup} from '@/screens/coffeeStamps/discovery/StampsOnboardingPopup';
import {useOpenCoffeeMap} from '@/screens/coffeeStamps/discovery/useOpenCoffeeMap';
import {wp} from '@/utils/sizing';

const USUAL_RATIO = 5.5;

/** The picture that opens the introduction to stamps. */
export function StampsOnboardingBanner({item}: {item: SectionOf<SectionKind.COFFEE_ONBOARDING>}) {
  const openMap = useOpenCoffeeMap();
  const [aspectRatio, setAspectRatio] = useState(USUAL_RATIO);
  const [isOpen, setOpen] = useState(false);
  const {image, info} = item.items[0] ?? {};
  if (!image) {
    return null;
  }
  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-label={info?.action_text}
        onPress={() => {
          haptic('impactLight');
          setOpen(true);
        }}
        style={styles.card}>
        <Picture
          source={image}
          onLoad={({source}) => setAspectRatio(source.width / source.height || USUAL_RATIO)}
          style={{aspectRatio}}
        />
      </Pressable>
      {info && (
        <StampsOnboardingPopup
          info={info}
          isOpen={isOpen}
          onClose={() => setOpen(false)}
          onCtaPress={openMap}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: {marginHorizontal: wp(16), marginTop: wp(12), borderRadius: wp(16), overflow: 'hidden'},
});
