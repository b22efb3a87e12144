import {StyleSheet} from 'react-native';

import {Picture} from '@/components/Picture';
import {useText} from '@/hooks/useText';
import type {StampsOnboardingInfo} from '@/records/listingEntries';
import {StampSheet} from '@/screens/coffeeStamps/shared/StampSheet';
import {wp} from '@/utils/sizing';

type Props = {
  info: StampsOnboardingInfo;
  isOpen: boolean;
  onClose: () => void;
  onCtaPress: () => void;
};

/** How stamps work, in the operator's words. */
export function StampsOnboardingPopup({info, isOpen, onClose, onCtaPress}: Props) {
  const text = useText();
  return (
    <StampSheet
      isOpen={isOpen}
      onClose={onClose}
      title={info.title}
      description={info.description}
      buttonLabel={info.action_text || text('open_map', 'Open Map')}
      onButtonPress={onCtaPress}>
      {info.image ? (
        <Picture source={info.image} resizeMode="contain" style={styles.picture} />
      ) : null}
    </StampSheet>
  );
}

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: wp(300), height: wp(190)},
});
