import {memo, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, BORDER, colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import type {StarsVideo} from '@/records/listingEntries';
import {PlayMark} from '@/screens/platform/video/PlayMark';
import {VideoPlayer} from '@/screens/platform/video/VideoPlayer';
import {TitledSection} from '@/shop/TitledSection';
import {hp, wp} from '@/utils/sizing';

const WIDTH = wp(250);

type ItemProps = {item: StarsVideo; handleOnItemPressed: (video: StarsVideo) => void};

function VideoItem({item, handleOnItemPressed}: ItemProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => handleOnItemPressed(item)}
      style={styles.tile}>
      <View style={styles.box}>
        <Picture source={item.thumbnail} priority="high" style={StyleSheet.absoluteFill} />
        <PlayMark />
      </View>
      {item.vendor_name !== '' && (
        <CustomText type="P2_BOLD" line={1}>
          {item.vendor_name}
        </CustomText>
      )}
      {item.subtitle !== '' && (
        <CustomText type="P3" color={colors.secondary.text} line={1}>
          {item.subtitle}
        </CustomText>
      )}
    </Pressable>
  );
}

type Props = {item: {Header: string; title?: string; items: readonly StarsVideo[]}};

/** A rail of vendors' videos, which play over the page. */
export const StarsVideoList = memo(function StarsVideoList({item: section}: Props) {
  const [chosen, setChosen] = useState<StarsVideo>();
  function choose(video?: StarsVideo) {
    haptic('impactLight');
    setChosen(video);
  }
  return (
    <TitledSection title={section.Header}>
      <List
        horizontal
        data={section.items}
        keyExtractor={video => video.source}
        estimatedItemSize={WIDTH}
        gap={wp(8)}
        testID={`${section.title ?? section.Header}_scroll_horizontal`}
        contentContainerStyle={styles.rail}
        renderItem={({item}) => <VideoItem item={item} handleOnItemPressed={choose} />}
      />
      {chosen && <VideoPlayer item={chosen} onModelclosed={() => choose(undefined)} />}
    </TitledSection>
  );
});

const styles = StyleSheet.create({
  rail: {paddingHorizontal: wp(16)},
  tile: {width: WIDTH},
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    height: hp(160),
    marginBottom: wp(6),
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: BORDER,
    borderRadius: wp(12),
    backgroundColor: BG_DEFAULT,
  },
});
