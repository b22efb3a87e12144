import {Fragment} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Layer} from '@/components/LayerHost';
import {colors} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {SCREEN_HEIGHT, SCREEN_WIDTH} from '@/utils/sizing';

export type Choice = {label: string; detail?: string};

type Props<Item extends Choice> = {
  title: string;
  choices: readonly Item[];
  onChoose: (choice: Item) => void;
  onClose: () => void;
};

/** A numbered list above everything; a tap beside it chooses nothing. */
export function ChooserDialog<Item extends Choice>({
  title,
  choices,
  onChoose,
  onClose,
}: Props<Item>) {
  useBackRequest(true, onClose);
  return (
    <Layer>
      <Animated.View entering={FadeIn.duration(200)} style={styles.backdrop}>
        <Pressable aria-hidden onPress={onClose} style={StyleSheet.absoluteFill} />
        <View {...DIALOG} aria-label={title} style={styles.card}>
          <Icon name="alert" size={28} color={colors.primary} />
          <CustomText type="H4" textAlign="center" accessibilityRole="header">
            {title}
          </CustomText>
          {/* The card is as high as its few choices, which a `List` cannot be. */}
          <ScrollView style={styles.list}>
            {choices.map((item, index) => (
              <Fragment key={`${item.label}${item.detail ?? ''}`}>
                {index > 0 && <View style={styles.divider} />}
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel={item.label}
                  onPress={() => onChoose(item)}
                  style={({pressed}) => [styles.row, pressed && styles.pressed]}>
                  <CustomText type="P2" color={colors.TextUnselected} style={styles.number}>
                    {index + 1}
                  </CustomText>
                  <View style={styles.texts}>
                    <CustomText type="P1_MEDIUM">{item.label}</CustomText>
                    {item.detail ? (
                      <CustomText selectable type="P3" color={colors.TextUnselected}>
                        {item.detail}
                      </CustomText>
                    ) : null}
                  </View>
                </Pressable>
              </Fragment>
            ))}
          </ScrollView>
        </View>
      </Animated.View>
    </Layer>
  );
}

const DIALOG = {role: 'dialog', 'aria-modal': true} as const;

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.transparant,
  },
  card: {
    width: SCREEN_WIDTH - 48,
    maxHeight: SCREEN_HEIGHT * 0.9,
    paddingVertical: 24,
    alignItems: 'center',
    gap: 8,
    borderRadius: 24,
    backgroundColor: colors.white,
  },
  list: {alignSelf: 'stretch', flexGrow: 0, marginTop: 8},
  row: {flexDirection: 'row', gap: 8, paddingVertical: 14, paddingHorizontal: 24},
  pressed: {backgroundColor: colors.background},
  number: {width: 20},
  texts: {flex: 1},
  divider: {height: 1, marginHorizontal: 24, backgroundColor: colors.border},
});
