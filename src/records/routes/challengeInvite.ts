import {shownText} from '@/records/common';
import {route} from '@/records/route';
import {colour, list, orElse, record, text} from '@/records/shape';

const invitation = record({
  shareLink: shownText,
  shareMessage: shownText,
  invitedFriends: orElse(list(record({name: shownText, status: shownText, bgColor: colour})), []),
  info: record({title: text, caption: text, img: text}),
});

export const challengeInvite = route({
  method: 'POST',
  path: 'customer/invite/gamification',
  reply: record({data: invitation}),
});
