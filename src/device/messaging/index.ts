import type {Point} from '@/records/common';
import type {InAppMessage} from '@/records/outside';

import {onOutside} from '../outside/channel';
import {launchEvent} from '../outside/launch';
import {report} from '../outside/report';

export type StandardProfile = {
  first_name: string;
  last_name: string;
  email: string;
  phone: string;
  country: string;
  language: string;
  gender: 'male' | 'female';
  home_city: string;
};

type MessageListener = (message: InAppMessage | null) => void;

const listeners = new Set<MessageListener>();
const show: MessageListener = message => listeners.forEach(listener => listener(message));
let isListening = false;

const tell = (type: string, name?: string, properties?: Record<string, unknown>) =>
  report('messaging', {type, name, properties});

/** Messages to customers, and what they are chosen by. The vendor's package belongs here. */
export const messaging = {
  logCustomEvent: (name: string, properties: Record<string, unknown>) =>
    tell('event', name, properties),
  changeUser: (id: string) => tell('user', id),
  setCustomUserAttribute: (name: string, value: string) => tell('attribute', name, {value}),
  setStandardProfile: (profile: Partial<StandardProfile>) => tell('profile', undefined, profile),
  setDateOfBirth: (year: number, month: number, day: number) =>
    tell('profile', undefined, {date_of_birth: [year, month, day]}),
  setLastKnownLocation: ({latitude, longitude}: Point) =>
    tell('location', undefined, {latitude, longitude}),
  hideCurrentInAppMessage: () => show(null),

  /** Tells which message the customer should see now; null means none any more. */
  onInAppMessage(listener: MessageListener): () => void {
    listeners.add(listener);
    if (!isListening) {
      isListening = true;
      onOutside('message', show);
      void launchEvent().then(event => event?.kind === 'message' && show(event));
    }
    return () => listeners.delete(listener);
  },
};
