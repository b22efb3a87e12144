import {useId} from 'react';

/**
 * The id of a gradient or a clip. A browser looks them up in the whole page and takes the first of
 * a name, so each drawing needs its own.
 */
export function useDrawingId(name: string): string {
  return name + useId().replace(/\W/g, '');
}
