import type {Asked} from '@dev-backend/asked';
import {say} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import {EXAMPLES} from './phrases';

/** What the next spoken turns say: nothing here turns sound into words. */
const heardIn = recordsOf('heard', (): string[] => []);
const countIn = recordsOf('spokenTurns', () => ({count: 0}));

/** The words of a spoken turn. When nobody has laid any down, it asks for one thing after another. */
export function nextHeard(asked: Pick<Asked, 'world' | 'language'>): string {
  const next = heardIn(asked.world).shift();
  if (next) {
    return next;
  }
  const turns = countIn(asked.world);
  const examples = EXAMPLES();
  return say(examples[turns.count++ % examples.length] ?? ['help', 'مساعدة'], asked);
}
