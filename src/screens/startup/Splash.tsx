import {StartPage} from './shared/StartPage';
import {useSplash} from './useSplash';

export default function Splash() {
  const {status, reason, retry} = useSplash();
  return <StartPage status={status} reason={reason} onRetry={retry} />;
}
