import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import BackArrowButton from '@/components/headers/BackArrowButton';
import {Layer} from '@/components/LayerHost';
import {Picture} from '@/components/Picture';
import {useDismissal} from '@/components/sheet/openSheets';
import {colors} from '@/constants/palette';
import {hp, normalize, wp} from '@/utils/sizing';

import {useErrandInfo} from './useErrandInfo';

const DIALOG = {role: 'dialog', 'aria-modal': true} as const;

type Props = {onClose: () => void; isPickAndDrop: boolean};

/** Explains an errand in the operator's words, over the form that asks for it. */
export function InformationPage(props: Props) {
  return (
    <Layer>
      <Content {...props} />
    </Layer>
  );
}

function Content({onClose, isPickAndDrop}: Props) {
  useDismissal(true, onClose);
  const {top, bottom} = useSafeAreaInsets();
  const {info} = useErrandInfo(isPickAndDrop);
  const {instructions = [], disclaimer = []} = info ?? {};
  return (
    <View {...DIALOG} aria-label={info?.title} style={styles.page}>
      <Picture source={info?.headerImage} style={styles.picture} />
      <BackArrowButton onPress={onClose} style={[styles.back, {top: top + hp(12)}]} />
      <ScrollView contentContainerStyle={[styles.body, {paddingBottom: bottom + hp(24)}]}>
        <CustomText type="H2" accessibilityRole="header" color={colors.TextSelected}>
          {info?.title}
        </CustomText>
        <CustomText type="P1" color={colors.TextUnselected}>
          {info?.subtitle}
        </CustomText>
        <View style={styles.steps}>
          {instructions.map((instruction, index) => (
            <View key={instruction} style={styles.step}>
              <View style={styles.badge}>
                <CustomText type="P2_BOLD" color={colors.primary}>
                  {String(index + 1)}
                </CustomText>
              </View>
              <CustomText type="P1" color={colors.TextSelected} style={styles.instruction}>
                {instruction}
              </CustomText>
            </View>
          ))}
        </View>
        {disclaimer.length > 0 && (
          <View style={styles.box}>
            {disclaimer.map(paragraph => (
              <CustomText key={paragraph} type="P2" color={colors.TextSelected}>
                {paragraph}
              </CustomText>
            ))}
          </View>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.white},
  picture: {height: hp(230)},
  back: {position: 'absolute', start: wp(16)},
  body: {gap: hp(12), paddingTop: hp(20), paddingHorizontal: wp(16)},
  steps: {gap: hp(16), paddingVertical: hp(8)},
  step: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(36),
    height: wp(36),
    borderRadius: wp(18),
    backgroundColor: colors.background,
  },
  instruction: {flex: 1},
  box: {
    gap: hp(8),
    padding: wp(16),
    borderRadius: normalize(16),
    backgroundColor: colors.background,
  },
});
