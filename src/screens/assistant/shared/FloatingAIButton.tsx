import {Suspense} from 'react';

import {Boundary} from '@/components/Boundary';
import {lazyPage} from '@/components/lazyPage';
import {useExperiment} from '@/hooks/useExperiment';
import {useAppSelector} from '@/store/hooks';

const FloatingButton = lazyPage(() => import('@/screens/assistant/floating/FloatingButton'));

export type FloatingAIButtonProps = {
  /** It stands in the slot of a tab bar, instead of floating over a page. */
  transparent?: boolean;
};

/** The way to the assistant from any page, where the market and the experiment have one. */
export function FloatingAIButton(props: FloatingAIButtonProps) {
  const isOffered = useAppSelector(state => state.splash.splashData.movaro_ai_enabled);
  const {isOn} = useExperiment('ai-assistant');
  const customerAndPlace = useAppSelector(({auth, app: {deliveryDetails}}) =>
    [auth.userData.id, deliveryDetails?.latitude, deliveryDetails?.longitude].join(),
  );
  return isOffered === true && isOn ? (
    <Boundary name="The assistant's button">
      <Suspense fallback={null}>
        {/* Its conversation is the customer's own, and about what is near them. */}
        <FloatingButton key={customerAndPlace} {...props} />
      </Suspense>
    </Boundary>
  ) : null;
}
