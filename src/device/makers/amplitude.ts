import * as amplitude from '@amplitude/analytics-react-native';
import {Experiment} from '@amplitude/experiment-react-native-client';
import {SessionReplayPlugin} from '@amplitude/plugin-session-replay-react-native';

import type {CreateExperiments, Events, ExperimentUser} from '../analytics/types';

type PropertyValue = Parameters<amplitude.Identify['set']>[1];

const withValues = (properties: Record<string, unknown> = {}) =>
  Object.entries(properties).filter(
    (entry): entry is [string, PropertyValue] => entry[1] !== null && entry[1] !== undefined,
  );

export const events: Events = {
  async init(key) {
    await amplitude.init(key, undefined, {migrateLegacyData: true}).promise;
  },
  getDeviceId: async () => amplitude.getDeviceId() ?? '',
  setUserId: id => amplitude.setUserId(id),
  track: (name, properties) => void amplitude.track(name, properties),
  identify({set, setOnce}) {
    const change = new amplitude.Identify();
    withValues(set).forEach(([name, value]) => change.set(name, value));
    withValues(setOnce).forEach(([name, value]) => change.setOnce(name, value));
    amplitude.identify(change);
  },
  async addSessionReplay({sampleRate}) {
    const replay = new SessionReplayPlugin({sampleRate, enableRemoteConfig: true, autoStart: true});
    await amplitude.add(replay).promise;
  },
};

export const createExperiments: CreateExperiments = (key, {onExposure, onUpdate}) => {
  const client = Experiment.initializeWithAmplitudeAnalytics(key, {
    fetchOnStart: true,
    automaticFetchOnAmplitudeIdentityChange: true,
    automaticExposureTracking: false,
    exposureTrackingProvider: {track: onExposure},
  });
  /** A customer may become known while the cache is being read. */
  let latest: ExperimentUser | undefined;
  return {
    async start(user) {
      latest ??= user;
      await client.cacheReady();
      onUpdate();
      const {user_id, device_id} = latest;
      // An undefined id would hide the customer whom the package remembers from the last run.
      await client.start({device_id, ...(user_id && {user_id})});
    },
    async fetch(user) {
      latest = user;
      await client.fetch(user);
    },
    all: () => client.all(),
    exposure: flag => client.exposure(flag),
  };
};
