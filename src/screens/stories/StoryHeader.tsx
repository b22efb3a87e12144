import {typography} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {TokenText} from '@/components/TokenText';
import {BLACK, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {VendorStoryGroup} from '@/records/listingEntries';

type Props = {group: VendorStoryGroup; onOpenVendor: () => void; onClose: () => void};

export function StoryHeader({group, onOpenVendor, onClose}: Props) {
  const text = useText();
  return (
    <View style={styles.header}>
      <Pressable
        accessibilityRole="button"
        hitSlop={50}
        onPress={onOpenVendor}
        style={styles.vendor}>
        <Picture source={group.vendorImage} style={styles.avatar} />
        <View style={styles.texts}>
          <TokenText
            type={typography.bodyM.bold}
            color="text/base-inverse-constant"
            numberOfLines={1}>
            {group.vendorName}
          </TokenText>
          <TokenText type={typography.caption.regular} color="text/base-inverse-constant">
            {group.story_date || text('story_undated', 'Yesterday at 12:00 am')}
          </TokenText>
        </View>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text('close', 'Close')}
        hitSlop={5}
        onPress={onClose}
        style={styles.close}>
        <Icon name="close" size={20} color={BLACK} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    padding: 10,
    pointerEvents: 'box-none',
  },
  vendor: {flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 10},
  avatar: {width: 40, height: 40, borderRadius: 20, borderWidth: 1, borderColor: WHITE},
  texts: {flexShrink: 1},
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 35,
    height: 35,
    borderRadius: 17.5,
    backgroundColor: WHITE,
  },
});
