import {shownText} from '@/records/common';
import {route} from '@/records/route';
import {list, orElse, record, text} from '@/records/shape';

const invitation = record({
  shareLink: shownText,
  shareMessage: shownText,
  invitedFriends: orElse(list(record({name: shownText, status: shownText, bgColor: text})), []),
  info: record({title: text, caption: text, img: text}),
});

export const challengeInvite = route({
  method: 'POST',
  path: 'customer/invite/gamification',
  reply: record({data: invitation}),
});
