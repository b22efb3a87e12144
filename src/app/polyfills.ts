import {Buffer} from 'buffer';
import {configureReanimatedLogger, ReanimatedLogLevel} from 'react-native-reanimated';

import {fillRandomValues} from '@/device/crypto/random';
import {loadSharedScripts} from '@/device/sharedScripts';

// Sealed records are read as bytes, and identifiers need real chance. Phones bring neither.
globalThis.Buffer ??= Buffer;
fillRandomValues();
loadSharedScripts();

try {
  configureReanimatedLogger({level: ReanimatedLogLevel.warn, strict: false});
} catch {
  // Only the log differs.
}
