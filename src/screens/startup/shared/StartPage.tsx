import {LaunchBackdrop} from '@/screens/startup/LaunchBackdrop';
import {StartFailure} from '@/screens/startup/StartFailure';

type Props = {status: 'running' | 'failed' | 'retrying'; onRetry: () => void};

/** The app waits for its start-up data. After a failure the page says so and offers another try. */
export function StartPage({status, onRetry}: Props) {
  return (
    <LaunchBackdrop isWaiting={status !== 'failed'}>
      {status !== 'running' && (
        <StartFailure isRetrying={status === 'retrying'} onRetry={onRetry} />
      )}
    </LaunchBackdrop>
  );
}
