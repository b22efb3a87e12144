import type {TextStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {HTMLRenderer} from '@/screens/assistant/html/HTMLRenderer';
import {useAppSelector} from '@/store/hooks';

import {getMarkdownHandlingSnapshot} from './markdown';
import {SimpleMarkdown} from './SimpleMarkdown';

type Props = {text: string; style: TextStyle; isStreaming: boolean};

/** What the assistant says, in whichever form it has written it. */
export function AnswerText({text, style, isStreaming}: Props) {
  const isEnabled = useAppSelector(state => state.splash.splashData.movaro_ai_md_enabled);
  const look = [style, {color: colors.TextSelected}];
  const form = getMarkdownHandlingSnapshot(text, isEnabled);
  if (form.isHTMLContent) {
    return (
      <HTMLRenderer text={text} isStreaming={isStreaming} style={{color: colors.TextSelected}} />
    );
  }
  return form.markdownHandledByUIBubble ? (
    <SimpleMarkdown text={text} style={look} />
  ) : (
    <CustomText selectable type="P1" style={look}>
      {text}
    </CustomText>
  );
}
