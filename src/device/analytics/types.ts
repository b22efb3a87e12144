import type {FlagVariant} from '@/records/outside';

type Properties = Record<string, unknown>;

/** Events, and what is known about the person behind them. Calls before `init` wait for it. */
export type Events = {
  init: (key: string) => Promise<void>;
  getDeviceId: () => Promise<string>;
  /** Nothing when the customer has left. */
  setUserId: (id: string | undefined) => void;
  track: (name: string, properties: Properties) => void;
  /** `setOnce` keeps a value that the person already has. */
  identify: (change: {set?: Properties; setOnce?: Properties}) => void;
  addSessionReplay: (options: {sampleRate: number}) => Promise<void>;
};

export type ExperimentUser = {user_id?: string; device_id: string};
export type Variants = Partial<Record<string, Partial<FlagVariant>>>;

/** Remote flags and experiments. */
export type ExperimentClient = {
  /** Until the answer is here, or without a connection, the variants of the last run hold. */
  start: (user: ExperimentUser) => Promise<void>;
  fetch: (user: ExperimentUser) => Promise<void>;
  all: () => Variants;
  exposure: (flag: string) => void;
};

export type CreateExperiments = (
  key: string,
  options: {
    onExposure: (exposure: {flag_key: string; variant?: string}) => void;
    /** The variants have changed while the app runs. */
    onUpdate: () => void;
  },
) => ExperimentClient;
