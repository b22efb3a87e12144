/** What stands in for phone services and vendors in the browser and on one machine. */
import {colour, converted, list, needed, orElse, type Read, record, table, text} from './shape';

/** Something that reaches the running app, or launches it. */
export type OutsideEvent = Notice | OpenedLink | InAppMessage | TextMessage | {kind: 'flags'};

/** A push notice, with the data that the app acts on when it is opened. */
export type Notice = {kind: 'notice'; title: string; body: string; data: Record<string, string>};

export type OpenedLink = {
  kind: 'link';
  url: string;
  /** Known only after the installation that the link led to. */
  is_deferred?: boolean;
};

/** An SMS that the phone hands to the app, because the app's mark stands in it. */
export type TextMessage = {kind: 'sms'; text: string};

export type InAppMessage = {
  kind: 'message';
  title: string;
  text: string;
  image?: string;
  button_text?: string;
  url?: string;
};

/** A feature flag: "on", "off", or the arm of an experiment. */
export type FlagVariant = {value: string; payload?: unknown};

export const flagVariants = table(record({value: needed(text)}));

/** What an analytics service was told. */
export type AnalyticsReport = {
  /** "event", "profile", "user", "exposure" or what else the service knows. */
  type: string;
  name?: string;
  properties?: Record<string, unknown>;
};

const storyPage = record({
  image: orElse(text, ''),
  title: orElse(text, ''),
  text: orElse(text, ''),
  /** Colours of the text and of the ground below the picture. */
  ink: orElse(colour, '#FFFFFF'),
  ground: orElse(colour, '#000000'),
  button: record({text: needed(text), url: needed(text)}),
  widget: record({name: needed(text), question: orElse(text, ''), options: needed(list(text))}),
});
export type StoryPage = Read<typeof storyPage>;

/** A story without a page that can be shown is none. */
export const story = converted(record({id: needed(text), pages: needed(list(storyPage))}), found =>
  found.pages.length > 0 ? found : undefined,
);
export type Story = Read<typeof story>;
