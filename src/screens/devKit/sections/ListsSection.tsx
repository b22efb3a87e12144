import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Carousel} from '@/components/Carousel';
import {CustomText} from '@/components/CustomText';
import {Input} from '@/components/form/Input';
import {List, type ListRef} from '@/components/List';
import {VideoView} from '@/components/VideoView';
import {colors} from '@/constants/palette';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {wp} from '@/utils/sizing';

const numbers = (length: number) => Array.from({length}, (_, index) => index + 1);
const MANY = numbers(800);
const FEW = numbers(12);
const PAGES = numbers(4);

const Tile = ({label, width, height = 64}: {label: string; width?: number; height?: number}) => (
  <View style={[styles.tile, {width, height}]}>
    <CustomText type="P2_BOLD">{label}</CustomText>
  </View>
);

function LongList() {
  const list = useRef<ListRef>(null);
  const {values, controls} = useControls({layout: oneOf('upright', 'grid', 'sideways')});
  const horizontal = values.layout === 'sideways';
  return (
    <Piece name="List" controls={controls}>
      <View style={!horizontal && styles.window}>
        <List
          key={values.layout}
          ref={list}
          data={MANY}
          horizontal={horizontal}
          numColumns={values.layout === 'grid' ? 3 : 1}
          gap={8}
          keyExtractor={String}
          renderItem={({item}) => (
            <Tile label={`Row ${item}`} width={horizontal ? 96 : undefined} />
          )}
          accessibilityLabel="Long list"
        />
      </View>
      <ButtonV2 size="medium" onPress={() => list.current?.scrollToIndex({index: 399})}>
        To row 400
      </ButtonV2>
    </Piece>
  );
}

function Pages() {
  const [index, setIndex] = useState(0);
  const {values, controls} = useControls({loop: true, advances: false, vertical: false});
  return (
    <Piece name="Carousel" controls={controls}>
      <View style={values.vertical && styles.pages}>
        <Carousel
          key={String(values.vertical)}
          data={PAGES}
          loop={values.loop}
          vertical={values.vertical}
          autoAdvanceMs={values.advances ? 2000 : undefined}
          gap={8}
          inset={24}
          onIndexChange={setIndex}
          renderItem={({item}) => <Tile label={`Page ${item}`} height={112} />}
          accessibilityLabel="Pages"
        />
      </View>
      <CustomText type="P2_MEDIUM" textAlign="center">{`At page ${index + 1}`}</CustomText>
    </Piece>
  );
}

function Film() {
  const [source, setSource] = useState('');
  const {values, controls} = useControls({paused: false, muted: true, loop: true});
  return (
    <Piece name="VideoView" controls={controls}>
      <Input placeholder="Address of a video" value={source} onChangeText={setSource} />
      {source ? <VideoView {...values} source={source} style={styles.window} /> : null}
    </Piece>
  );
}

export const ListsSection = () => (
  <>
    <Piece name="List, short and sideways">
      <List
        horizontal
        data={FEW}
        gap={8}
        estimatedItemSize={96}
        keyExtractor={String}
        renderItem={({item}) => <Tile label={`Card ${item}`} width={96} />}
        accessibilityLabel="Rail"
      />
    </Piece>
    <Pages />
    <LongList />
    <Film />
  </>
);

const styles = StyleSheet.create({
  window: {height: wp(220)},
  pages: {height: 160},
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(12),
    backgroundColor: colors.background,
  },
});
