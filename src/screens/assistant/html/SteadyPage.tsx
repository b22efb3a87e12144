import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {WebCard} from '@/device/webCard';

import {openDeepLink} from './openDeepLink';

type Props = {html: string; title: string};

/** A page that changes often: the one before stays in sight until the next has come. */
export function SteadyPage({html, title}: Props) {
  const [pages, setPages] = useState([{id: 0, html, hasCome: false}]);
  const latest = pages[pages.length - 1]!;
  if (latest.hasCome && latest.html !== html) {
    setPages([latest, {id: latest.id + 1, html, hasCome: false}]);
  }
  return pages.map(page => (
    <View key={page.id} style={[StyleSheet.absoluteFill, !page.hasCome && styles.awaited]}>
      <WebCard
        source={{html: page.html}}
        title={title}
        hasScripts={false}
        onLink={openDeepLink}
        onLoad={() =>
          // Only the latest is ever awaited.
          setPages(known => (known.at(-1)?.id === page.id ? [{...page, hasCome: true}] : known))
        }
      />
    </View>
  ));
}

const styles = StyleSheet.create({awaited: {opacity: 0}});
