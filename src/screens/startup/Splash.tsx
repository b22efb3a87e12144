import {StartPage} from './shared/StartPage';
import {useSplash} from './useSplash';

export default function Splash() {
  const {status, retry} = useSplash();
  return <StartPage status={status} onRetry={retry} />;
}
