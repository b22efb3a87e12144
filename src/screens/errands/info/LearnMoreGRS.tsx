import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Carousel, type CarouselRef} from '@/components/Carousel';
import {CustomText} from '@/components/CustomText';
import {Layer} from '@/components/LayerHost';
import {Picture} from '@/components/Picture';
import {useDismissal} from '@/components/sheet/openSheets';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Card} from '@/records/common';
import {normalize, SCREEN_WIDTH, wp} from '@/utils/sizing';

/** The pictures are five high for eight wide. */
const SHAPE = 62.5 / 100;
const FIRST_HEIGHT = 208;
/** Below the picture, for title and description. */
const WORDS = 120;

const DIALOG = {role: 'dialog', 'aria-modal': true} as const;

type Props = {show: boolean; data: Card[]; hide: () => void};

/** Picture pages about an errand, turned by "Next". */
export function LearnMoreGRS({show, data, hide}: Props) {
  return (
    show &&
    data.length > 0 && (
      <Layer>
        <Pages data={data} hide={hide} />
      </Layer>
    )
  );
}

function Pages({data, hide}: Omit<Props, 'show'>) {
  const text = useText();
  useDismissal(true, hide);
  const carousel = useRef<CarouselRef>(null);
  const [index, setIndex] = useState(0);
  const [height, setHeight] = useState(FIRST_HEIGHT);
  const next = () => {
    if (index < data.length - 1) {
      carousel.current?.scrollToIndex({index: index + 1, animated: true});
    }
  };
  return (
    <View style={styles.backdrop}>
      <View {...DIALOG} style={styles.card}>
        <Carousel
          ref={carousel}
          data={data}
          onIndexChange={setIndex}
          style={{height: height + WORDS}}
          renderItem={({item}) => (
            <View>
              <View
                onLayout={({nativeEvent}) => {
                  const {width} = nativeEvent.layout;
                  if (width > 0) {
                    setHeight(width * SHAPE);
                  }
                }}>
                <Picture source={item.image} resizeMode="stretch" style={{height}} />
              </View>
              <View style={styles.words}>
                <CustomText type="H3" textAlign="center" color={colors.TextSelected}>
                  {item.title}
                </CustomText>
                <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
                  {item.description}
                </CustomText>
              </View>
            </View>
          )}
        />
        <View style={styles.buttons}>
          <ButtonV2 size="medium" style={styles.button} onPress={next}>
            {text('Next', 'Next')}
          </ButtonV2>
          <ButtonV2 size="medium" variant="secondary" style={styles.button} onPress={hide}>
            {text('Close', 'Close')}
          </ButtonV2>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    width: SCREEN_WIDTH - 32,
    borderRadius: normalize(24),
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  words: {gap: 4, padding: wp(16)},
  buttons: {alignItems: 'center', gap: wp(8), paddingBottom: wp(16)},
  button: {width: SCREEN_WIDTH - 64},
});
