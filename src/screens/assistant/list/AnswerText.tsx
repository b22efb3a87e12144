import type {TextStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useAppSelector} from '@/store/hooks';

import {getMarkdownHandlingSnapshot} from './markdown';
import {SimpleMarkdown} from './SimpleMarkdown';

type Props = {text: string; style: TextStyle};

/** What the assistant says, in whichever form it has written it. */
export function AnswerText({text, style}: Props) {
  const isEnabled = useAppSelector(state => state.splash.splashData.movaro_ai_md_enabled);
  const look = [style, {color: colors.TextSelected}];
  // TODO(assistant): HTML.
  return getMarkdownHandlingSnapshot(text, isEnabled).markdownHandledByUIBubble ? (
    <SimpleMarkdown text={text} style={look} />
  ) : (
    <CustomText selectable type="P1" style={look}>
      {text}
    </CustomText>
  );
}
