export type LocalNotice = {
  id?: string;
  channelId: string;
  title: string;
  message: string;
  playSound: boolean;
  soundName: string;
  vibration: number;
  data: Record<string, unknown>;
};

export type NoticeChannel = {channelId: string; channelName: string; vibration: number};

/** Notices that the app itself shows. A tap on one only removes it. */
export type LocalNotices = {
  /** Asks the customer, once, whether notices may show, sound and count. */
  configure: () => Promise<void>;
  show: (notice: LocalNotice) => Promise<void>;
  /** Gives the channel's name as the system keeps it. */
  createChannel: (channel: NoticeChannel) => Promise<string | undefined>;
  cancelAll: () => Promise<void>;
  cancel: (id: string) => Promise<void>;
};
