import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';

import type {CommonParams} from '@/navigation/params';

import {useOpenProducts} from './VideoPlayer';
import {VideoWindow} from './VideoWindow';

/** The video player as a page of its own. */
export default function VideoPlayerScreen() {
  const {item} = useRoute<RouteProp<CommonParams, 'VideoPlayer'>>().params;
  const navigation = useNavigation();
  // The film may end while its page is already sliding away.
  const close = () => navigation.isFocused() && navigation.goBack();
  const openProducts = useOpenProducts(item, close);
  return (
    <VideoWindow key={item.source} item={item} onClose={close} onOpenProducts={openProducts} />
  );
}
