import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {BLACK, PRIMARY, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';

import {eventText, type SupportChatRow} from './chatRows';
import {ContactButton} from './ContactButton';
import {CsatMessage} from './CsatMessage';
import {MediaTile} from './MediaTile';
import {GREY, Stamp} from './Stamp';

/** One row of the conversation. The customer's own stand at the end side, all others at the start. */
export function Messages({currentMessage: row}: {currentMessage: SupportChatRow}) {
  const text = useText();
  switch (row.kind) {
    case 'csat':
      return <CsatMessage {...row.csat} />;
    case 'button':
      return <ContactButton label={row.text} isCall={row.buttonType === 'call_support'} />;
    case 'event':
      return (
        <CustomText
          fontSize={12}
          lineHeight={18}
          color={GREY}
          textAlign="center"
          style={styles.event}>
          {eventText(row.text, row.createdAt)}
        </CustomText>
      );
    case 'image':
    case 'video':
      return (
        <View style={[styles.row, row.isOwn && styles.ownRow]}>
          <MediaTile address={row.address} isVideo={row.kind === 'video'} time={row.createdAt} />
        </View>
      );
    case 'text':
      return (
        <View style={[styles.row, row.isOwn && styles.ownRow]}>
          <View style={[styles.bubble, row.isOwn ? styles.own : styles.other]}>
            <CustomText selectable fontSize={15} lineHeight={22} color={row.isOwn ? WHITE : BLACK}>
              {row.text}
            </CustomText>
            <Stamp
              time={row.createdAt}
              color={row.isOwn ? WHITE : GREY}
              subtext={
                row.fromBot ? text('automatically_generated', 'Automatically generated') : undefined
              }
            />
          </View>
        </View>
      );
  }
}

const styles = StyleSheet.create({
  row: {alignItems: 'flex-start', paddingHorizontal: 12, paddingTop: 8},
  ownRow: {alignItems: 'flex-end'},
  event: {paddingHorizontal: 24, paddingTop: 14, paddingBottom: 6},
  bubble: {maxWidth: '75%', gap: 2, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 15},
  own: {backgroundColor: PRIMARY, borderBottomEndRadius: 0},
  other: {backgroundColor: WHITE, borderBottomStartRadius: 0},
});
