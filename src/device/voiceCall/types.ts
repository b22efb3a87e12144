/** What the app needs of a call. Phones and browsers follow the same standard. */
export type CallTrack = {
  readonly id: string;
  readonly kind: string;
  enabled: boolean;
  stop(): void;
  addEventListener(type: 'unmute', listener: () => void): void;
};
export type CallStream = {
  getTracks(): CallTrack[];
  getAudioTracks(): CallTrack[];
  /** A phone holds its microphone until this is called, also after its tracks have stopped. */
  release?(): void;
};

export type CallChannel = {
  readonly readyState: string;
  send(text: string): void;
  close(): void;
  addEventListener(type: 'open', listener: () => void): void;
  addEventListener(type: 'message', listener: (event: {data: unknown}) => void): void;
};

export type SendParameters = {
  encodings?: {maxBitrate?: number | null; priority?: string; networkPriority?: string}[];
};
export type CallSender = {
  readonly track: {readonly kind: string} | null;
  getParameters?(): SendParameters;
  setParameters(parameters: SendParameters): Promise<unknown>;
};

type Description = {type: 'offer' | 'answer'; sdp: string};

export type CallPeer = {
  readonly connectionState: string;
  addTrack(track: CallTrack, stream: CallStream): unknown;
  createDataChannel(label: string): CallChannel;
  createOffer(): Promise<{type: string; sdp?: string}>;
  setLocalDescription(description: Description): Promise<unknown>;
  setRemoteDescription(description: Description): Promise<unknown>;
  getSenders(): CallSender[];
  getReceivers(): {readonly track: CallTrack | null}[];
  close(): void;
  addEventListener(type: 'connectionstatechange', listener: () => void): void;
  addEventListener(
    type: 'track',
    listener: (event: {track: CallTrack | null; streams: readonly CallStream[]}) => void,
  ): void;
};

export type PeerOptions = {iceServers: {urls: string}[]; iceCandidatePoolSize: number};

export type VoiceCall = {
  createPeer: (options: PeerOptions) => CallPeer;
  /** Opens the microphone, until its tracks are stopped and it is released. */
  openMicrophone: () => Promise<CallStream>;
  /** Lets the other side be heard, and gives the function that ends it. */
  playVoice: (voice: CallTrack) => () => void;
};
