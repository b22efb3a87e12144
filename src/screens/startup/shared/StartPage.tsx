import {LaunchBackdrop} from '@/screens/startup/LaunchBackdrop';
import {StartFailure} from '@/screens/startup/StartFailure';

type Props = {
  status: 'running' | 'failed' | 'retrying';
  /** The back end's words, if it has refused. */
  reason: string;
  onRetry: () => void;
};

/** The app waits for its start-up data. After a failure the page says so and offers another try. */
export function StartPage({status, reason, onRetry}: Props) {
  return (
    <LaunchBackdrop isWaiting={status !== 'failed'}>
      {status !== 'running' && (
        <StartFailure reason={reason} isRetrying={status === 'retrying'} onRetry={onRetry} />
      )}
    </LaunchBackdrop>
  );
}
