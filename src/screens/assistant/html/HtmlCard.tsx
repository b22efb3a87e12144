import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {WebCard} from '@/device/webCard';
import {useText} from '@/hooks/useText';
import {html as htmlData} from '@/records/assistantPages';
import type {CardProps} from '@/screens/assistant/cards/ResultCards';
import {hp, normalize, wp} from '@/utils/sizing';

import {openDeepLink} from './openDeepLink';
import {PAGE_SCRIPT} from './pageScript';
import {prepareMovaroAiHtmlAsync} from './prepareHtml';
import {useCardClicks} from './useCardClicks';

/** For a page that does not tell its height. */
const USUAL_HEIGHT = hp(160);
/** A page without an end must not push the conversation away. */
const MOST_HEIGHT = 4000;
/** By markup. A row that comes back into sight keeps its room, so that the chat does not jump. */
const heights = new Map<string, number>();

/** A page that the assistant has written, as high as it is. Its marked elements are buttons of the app. */
export function HtmlCard({row, layoutRtl}: CardProps) {
  const text = useText();
  const {html = ''} = htmlData.read(row.html_data) ?? {};
  const [page, setPage] = useState('');
  const [height, setHeight] = useState(heights.get(html) ?? 0);
  const keepHeight = (told: number) => {
    const next = Math.min(told, MOST_HEIGHT);
    heights.set(html, next);
    setHeight(next);
  };
  const {handleHtmlMessage} = useCardClicks(keepHeight);

  useEffect(() => {
    let isWanted = true;
    const direction = layoutRtl ? 'rtl' : 'ltr';
    void prepareMovaroAiHtmlAsync(html, {direction}).then(
      prepared => isWanted && setPage(prepared),
    );
    return () => {
      isWanted = false;
    };
  }, [html, layoutRtl]);

  if (!html.trim()) {
    return null;
  }
  return (
    <View style={[styles.card, {minHeight: height}]}>
      {page !== '' && (
        // A page is at least as high as its frame, so this one begins with nearly none.
        <View style={{height: height || 1}}>
          <WebCard
            source={{html: page}}
            title={text('assistant_page', 'Page of the assistant')}
            script={PAGE_SCRIPT}
            onMessage={handleHtmlMessage}
            onLink={openDeepLink}
            onLoad={() => setHeight(known => known || USUAL_HEIGHT)}
          />
        </View>
      )}
      {height === 0 && <Bone width="100%" height={USUAL_HEIGHT} radius={normalize(20)} />}
    </View>
  );
}

const styles = StyleSheet.create({card: {marginHorizontal: wp(16)}});
