import {useState} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {Layer} from '@/components/LayerHost';
import {useBackRequest} from '@/device/backRequest';
import {useText} from '@/hooks/useText';

import {ChooseBrands} from './ChooseBrands';
import {type PageNumber, type PageProps, WelcomePage} from './WelcomePage';

type Props = {onClose: () => void};

const DeliveryTime = (props: PageProps) => (
  <WelcomePage {...props} page={2} onNext={() => props.onChangePage(3)} />
);
const DeliveryPlaces = (props: PageProps) => (
  <WelcomePage {...props} page={3} onNext={() => props.onChangePage(4)} />
);
const PromoPage = (props: PageProps) => <WelcomePage {...props} page={5} onNext={props.onClose} />;

function Pager({onClose}: Props) {
  const text = useText();
  const [page, onChangePage] = useState<PageNumber>(1);
  useBackRequest(true, onClose);
  const props = {onClose, onChangePage};
  return (
    <Animated.View accessibilityViewIsModal entering={FadeIn} style={styles.backdrop}>
      {page === 1 && (
        <WelcomePage
          {...props}
          page={1}
          nextLabel={text('explore_movaro', 'Explore to Movaro')}
          onNext={() => onChangePage(2)}
        />
      )}
      {page === 2 && <DeliveryTime {...props} />}
      {page === 3 && <DeliveryPlaces {...props} />}
      {page === 4 && <ChooseBrands {...props} />}
      {page === 5 && <PromoPage {...props} />}
    </Animated.View>
  );
}

/** Five pages that introduce the app, over everything else. */
export default function WelcomeScreen({onClose}: Props) {
  return (
    <Layer>
      <Pager onClose={onClose} />
    </Layer>
  );
}

const styles = StyleSheet.create({backdrop: {flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.1)'}});
