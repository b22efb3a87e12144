import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {WebCard} from '@/device/webCard';

import {openDeepLink} from './openDeepLink';
import {PAGE_MARGIN} from './textPage';

type Props = {html: string; title: string; onShown: () => void};
type Shown = {id: number; html: string};

/** A page that changes often: the one before stays in sight until the next has come. */
export function SteadyPage({html, title, onShown}: Props) {
  const [shown, setShown] = useState<Shown | null>(null);
  const [latest, setLatest] = useState<Shown>({id: 0, html});
  // What changes meanwhile waits: a page that is replaced before it has come never shows.
  if (shown === latest && latest.html !== html) {
    setLatest({id: latest.id + 1, html});
  }
  const pages = shown && shown !== latest ? [shown, latest] : [latest];
  return pages.map(page => (
    <View key={page.id} style={[styles.page, page !== shown && styles.awaited]}>
      <WebCard
        source={{html: page.html}}
        title={title}
        hasScripts={false}
        onLink={openDeepLink}
        onLoad={() => {
          setShown(latest);
          onShown();
        }}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  page: {position: 'absolute', inset: 0, marginHorizontal: -PAGE_MARGIN},
  // Taps reach the page in sight.
  awaited: {opacity: 0, pointerEvents: 'box-none'},
});
