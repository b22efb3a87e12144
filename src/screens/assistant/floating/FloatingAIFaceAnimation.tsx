import {useEffect} from 'react';
import {cancelAnimation, useSharedValue, withRepeat} from 'react-native-reanimated';

import {useIsSeen} from '@/hooks/useIsSeen';
import {AssistantFace, playFace} from '@/screens/assistant/look/AssistantFace';

const PLAYS = 2;

/** Draws the eye each time its page comes into view, and then rests. */
export function FloatingAIFaceAnimation({size}: {size: number}) {
  const isSeen = useIsSeen();
  const play = useSharedValue(0);
  useEffect(() => {
    if (isSeen) {
      play.set(0);
      play.set(withRepeat(playFace(), PLAYS));
    } else {
      cancelAnimation(play);
    }
  }, [isSeen, play]);
  return <AssistantFace size={size} play={play} />;
}
