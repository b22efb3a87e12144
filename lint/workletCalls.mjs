import {existsSync, readFileSync} from 'node:fs';
import {dirname, join} from 'node:path';

const ANIMATED = /^use(Animated(Style|Props|Reaction|ScrollHandler)|DerivedValue|FrameCallback)$/;
const OWN_FILE = /^(@|\.\.?)\//;

/**
 * A function that may also run there begins with 'worklet', two blanks from the edge; one inside it stands
 * deeper. It ends before the next line that begins with a word.
 */
function isWorklet(from, source, name) {
  const path = source.startsWith('@/') ? join('src', source.slice(2)) : join(dirname(from), source);
  const file = ['.ts', '.tsx', '/index.ts', '/index.tsx'].map(end => path + end).find(existsSync);
  const own = new RegExp(`\\b${name}\\b((?!\\n\\w)[^])*\\n  'worklet'`);
  return !file || own.test(readFileSync(file, 'utf8'));
}

/**
 * What these hooks are given runs on a phone in a second script engine, where a call of one of our functions
 * ends the app. Browser and Jest have only one engine, and never show it.
 */
export const workletCalls = {
  create(context) {
    const imports = new Map();
    let depth = 0;
    const isAnimated = ({callee}) => ANIMATED.test(callee.name);
    return {
      ImportDeclaration({source, specifiers}) {
        if (OWN_FILE.test(source.value)) {
          specifiers.forEach(one =>
            imports.set(one.local.name, [source.value, one.imported?.name]),
          );
        }
      },
      CallExpression(node) {
        const [source, name] = imports.get(node.callee.name) ?? [];
        if (depth > 0 && source && !isWorklet(context.filename, source, name)) {
          context.report({
            node: node.callee,
            message: 'A phone cannot call this in an animation: take its result from outside.',
          });
        }
        depth += isAnimated(node) ? 1 : 0;
      },
      'CallExpression:exit'(node) {
        depth -= isAnimated(node) ? 1 : 0;
      },
    };
  },
};
