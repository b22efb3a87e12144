type Stop = () => void;

export type HuaweiServices = {
  push: {
    getToken: (scope: string) => Promise<{result: string}>;
    onToken: (listener: (token: string) => void) => Stop;
    onOpened: (listener: (event: {extras: Record<string, unknown>}) => void) => Stop;
    /** A button of a local notice. `dataJSON` is a text {action, id}. */
    onLocalAction: (listener: (event: {dataJSON: string}) => void) => Stop;
    cancelLocalNotices: (ids: string[]) => void;
  };
  startMap: (apiKey: string, region: string) => Promise<void>;
  startLocation: () => Promise<void>;
  startSites: (options: {apiKey: string}) => Promise<void>;
};

async function missing(): Promise<never> {
  throw new Error('This build has no Huawei packages');
}
const never = (): Stop => () => {};

/** The place for Huawei's packages. Callers go on when a service does not start. */
export const huawei: HuaweiServices = {
  push: {
    getToken: missing,
    onToken: never,
    onOpened: never,
    onLocalAction: never,
    cancelLocalNotices: () => {},
  },
  startMap: missing,
  startLocation: missing,
  startSites: missing,
};
