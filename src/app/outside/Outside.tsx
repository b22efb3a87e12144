import {useLocalNotificationService} from '@/services/push/useLocalNotificationService';

import {InAppMessageCard} from './InAppMessageCard';
import {Stories} from './stories/Stories';
import {ToastComponent} from './ToastComponent';
import {useHasHome} from './useHasHome';
import {useOutside} from './useOutside';

/** Asks for the permission to show notices, which would disturb the start. */
function Notices() {
  useLocalNotificationService();
  return null;
}

/** Everything that reaches the customer from outside the screens. The app root mounts it once. */
export function Outside() {
  useOutside();
  const hasHome = useHasHome();
  return (
    <>
      {hasHome && <Notices />}
      {hasHome && <InAppMessageCard />}
      <Stories />
      <ToastComponent />
    </>
  );
}
