import {shownText} from './common';
import {boolean, list, orElse, type Read, record, text} from './shape';

const invitee = record({name: shownText, hasOrdered: boolean, text: shownText});
export type Invitee = Read<typeof invitee>;

/** `type` is "referral", "invitees" or "wallet", and says which of the other fields count. */
const inviteStep = record({
  type: shownText,
  label: shownText,
  referralCode: shownText,
  shareMessage: shownText,
  invitees: orElse(list(invitee), []),
  walletAmount: shownText,
});
export type InviteStep = Read<typeof inviteStep>;

export const invite = record({
  headerImage: text,
  superText: shownText,
  title: shownText,
  steps: orElse(list(inviteStep), []),
  /** The three pages that explain the programme; their words are part of the pictures. */
  onBoarding: orElse(list(orElse(record({image: text}), {})), []),
});
export type Invite = Read<typeof invite>;
