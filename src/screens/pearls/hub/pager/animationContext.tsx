import {type ComponentType, createContext, type RefObject, use, useRef} from 'react';

export type PagerSteps = {goNext: () => void; goPrev: () => void};

const AnimationContext = createContext<{
  pearlsPagerSwipeHandlersRef?: RefObject<PagerSteps | null>;
}>({});

/** Lets the hub's swipe area, which is larger than the pager, reach the pager's steps. */
export const useAnimationContext = () => use(AnimationContext);

export const withAnimationContext = (Screen: ComponentType) =>
  function WithAnimationContext() {
    const pearlsPagerSwipeHandlersRef = useRef<PagerSteps>(null);
    return (
      <AnimationContext value={{pearlsPagerSwipeHandlersRef}}>
        <Screen />
      </AnimationContext>
    );
  };
