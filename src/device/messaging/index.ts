import {makers} from '../makers';
import {onOutside} from '../outside/channel';
import {launchEvent} from '../outside/launch';
import {report} from '../outside/report';
import type {MessageListener, Messaging} from './types';

const listeners = new Set<MessageListener>();
const show: MessageListener = message => listeners.forEach(listener => listener(message));
let isListening = false;

const tell = (type: string, name?: string, properties?: Record<string, unknown>) =>
  report('messaging', {type, name, properties});

const standIn: Messaging = {
  logCustomEvent: (name, properties) => tell('event', name, properties),
  logPurchase: ({product, ...purchase}) => tell('purchase', product, purchase),
  changeUser: id => tell('user', id),
  setCustomUserAttribute: (name, value) => tell('attribute', name, {value}),
  setStandardProfile: profile => tell('profile', undefined, profile),
  setDateOfBirth: (year, month, day) =>
    tell('profile', undefined, {date_of_birth: [year, month, day]}),
  setLastKnownLocation: ({latitude, longitude}) =>
    tell('location', undefined, {latitude, longitude}),
  hideCurrentInAppMessage: () => show(null),
  onInAppMessage(listener) {
    listeners.add(listener);
    if (!isListening) {
      isListening = true;
      onOutside('message', show);
      void launchEvent().then(event => event?.kind === 'message' && show(event));
    }
    return () => listeners.delete(listener);
  },
};

export const messaging = makers.braze?.messaging ?? standIn;
