import {Buffer} from 'buffer';
import {configureReanimatedLogger, ReanimatedLogLevel} from 'react-native-reanimated';

import {fillRandomValues} from '@/device/crypto/random';

// Sealed records are read as bytes, and identifiers need real chance. Phones bring neither.
globalThis.Buffer ??= Buffer;
fillRandomValues();

try {
  configureReanimatedLogger({level: ReanimatedLogLevel.warn, strict: false});
} catch {
  // Only the log differs.
}
