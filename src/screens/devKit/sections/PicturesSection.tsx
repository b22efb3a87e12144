import {StyleSheet} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import {AppFastImage} from '@/components/images/AnimatedFastImage';
import {OverlayFastImage} from '@/components/images/OverlayFastImage';
import {RFastImage} from '@/components/images/RFastImage';
import {LoadFailure} from '@/components/LoadStates';
import {RetryRow} from '@/components/RetryRow';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

/** Any picture of the server serves; without one the watermark shows. */
const useSample = () =>
  useAppSelector(state => state.splash.splashData.empty_placeholders?.default?.image);

export function PicturesSection() {
  const source = useSample();
  const overlay = useControls({
    hasPicture: true,
    useSmallFallback: false,
    disableOverlay: false,
    overlayMode: oneOf('dark', 'light'),
    resizeMode: oneOf('cover', 'contain'),
  });
  const faded = useControls({radialEnabled: true});
  const {hasPicture, ...look} = overlay.values;
  return (
    <>
      <Piece name="OverlayFastImage" controls={overlay.controls}>
        <OverlayFastImage {...look} uri={hasPicture ? source : undefined} style={styles.picture} />
      </Piece>
      <Piece name="RFastImage" controls={faded.controls}>
        <RFastImage {...faded.values} source={source} style={styles.picture} />
      </Piece>
      <Piece name="AppFastImage">
        <AppFastImage source={source} style={styles.picture} />
      </Piece>
    </>
  );
}

export function EmptySection() {
  const placeholders = useAppSelector(state => state.splash.splashData.empty_placeholders) ?? {};
  const names = Object.keys(placeholders);
  const {values, controls} = useControls({list: oneOf('none', ...names)});
  return (
    <>
      <Piece name="EmptyScreen" isWide controls={controls}>
        <EmptyScreen
          placeholderObject={placeholders[values.list]}
          onPrimaryClicked={() => {}}
          onSecondaryClicked={() => {}}
        />
      </Piece>
      <Piece name="LoadFailure">
        <LoadFailure message="" onRetry={() => {}} />
      </Piece>
      <Piece name="RetryRow" isWide>
        <RetryRow failure="" retry={() => {}} />
      </Piece>
    </>
  );
}

const styles = StyleSheet.create({picture: {height: wp(160), borderRadius: wp(16)}});
