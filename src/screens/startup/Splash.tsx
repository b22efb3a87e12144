import {LaunchBackdrop} from './LaunchBackdrop';
import {StartFailure} from './StartFailure';
import {useSplash} from './useSplash';

export default function Splash() {
  const {status, retry} = useSplash();
  return (
    <LaunchBackdrop isWaiting={status !== 'failed'}>
      {status !== 'running' && <StartFailure isRetrying={status === 'retrying'} onRetry={retry} />}
    </LaunchBackdrop>
  );
}
