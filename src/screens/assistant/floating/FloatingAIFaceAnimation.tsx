import {AssistantFace} from '@/screens/assistant/look/AssistantFace';

/** Draws the eye each time its page comes into view, and then rests. */
export const FloatingAIFaceAnimation = ({size}: {size: number}) => (
  <AssistantFace size={size} plays={2} />
);
