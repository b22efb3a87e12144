import {runInNewContext} from 'node:vm';

import {greetingScript} from './origin';

/** Would end a text, a line or a script, if it were pasted into one. */
const greeting = {name: 'Basil "B" O\'Neil\n</script>\\${1}\u2028', key: 'secret'};

test.each([
  ['https://partner.example', [[greeting, 'https://partner.example']]],
  ['https://elsewhere.example', []],
])('a page at %s is greeted with %j', (origin, posted) => {
  const calls: unknown[][] = [];
  const page = {
    location: {origin},
    document: {readyState: 'complete'},
    window: {postMessage: (...call: unknown[]) => calls.push(call)},
  };
  const script = greetingScript('https://partner.example', greeting);
  // A step within the page comes as a load, too.
  runInNewContext(`${script} ${script}`, page);
  expect(JSON.parse(JSON.stringify(calls))).toEqual(posted);
});
