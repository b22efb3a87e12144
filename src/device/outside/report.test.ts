import axios from 'axios';

import {reportsIn} from '@dev-backend/town/outside';
import {getWorld} from '@dev-backend/world';

import {report} from './report';

jest.unmock('./report');

it('sends what it has gathered, and after a failure all of it with the next report', async () => {
  jest.useFakeTimers();
  const post = jest.spyOn(axios, 'post').mockRejectedValueOnce(new Error('offline'));
  report('events', {type: 'event', name: 'first'});
  report('events', {type: 'event', name: 'second'});
  await jest.runAllTimersAsync();

  report('events', {type: 'event', name: 'third'});
  await jest.runAllTimersAsync();

  expect(post).toHaveBeenCalledTimes(2);
  const names = reportsIn(getWorld('default')).map(({name}) => name);
  expect(names.reverse()).toEqual(['first', 'second', 'third']);
});
