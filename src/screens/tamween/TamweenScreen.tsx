import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback';
import {BACK_ARROW} from '@/components/headers/BackArrowButton';
import {BAR_SIDE, useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {usePageTitle} from '@/components/headers/usePageTitle';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {Card as Step} from '@/records/common';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {tamweenConfigAction} from '@/store/tamween/tamweenRequests';
import {selectTamweenConfig} from '@/store/tamween/tamweenSlice';
import {hp, normalize, wp} from '@/utils/sizing';

import {recordTamween} from './shared/events';
import {TamweenForm} from './signIn/TamweenForm';

const {main, dark, light} = colors.app.tamween;
const FAINT = 'rgba(255, 255, 255, 0.16)';

/** Explains the programme to whoever has not signed a card in yet. */
export default function TamweenScreen() {
  const text = useText();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const top = useBarTop();
  const {bottom} = useSafeAreaInsets();
  const {openModal} = useCustomModal();
  const config = useAppSelector(selectTamweenConfig);
  const steps = config?.how_it_works?.items ?? [];
  const title = config?.how_it_works?.title ?? text('tamween', 'Tamween');
  usePageTitle(title);
  const {status, failure, retry} = useLoad(async signal => {
    if (steps.length === 0) {
      recordTamween('dazura_login_config', 'TAMWEEN_LOGIN');
      await dispatch(tamweenConfigAction(undefined, {signal})).unwrap();
    }
  });

  function openForm() {
    haptic();
    recordTamween('dazura_login_clicked', 'TAMWEEN_LOGIN');
    openModal({
      title: text('enter_card_num_pin', 'Enter Card Number & PIN'),
      children: <TamweenForm />,
      nonDismissible: true,
      fullFlow: true,
    });
  }

  return (
    <View style={styles.page}>
      <FocusedStatusBar backgroundColor={main} barStyle="light-content" />
      <View style={[styles.bar, {paddingTop: top}]}>
        <CircleButtonV2
          iconName={BACK_ARROW}
          iconColor={colors.white}
          variant="transparent"
          accessibilityLabel={text('go_back', 'Go back')}
          onPress={goBack}
        />
      </View>
      {status === 'failed' ? (
        <View style={styles.failure}>
          <LoadFailure message={failure} onRetry={retry} />
        </View>
      ) : status === 'loading' && steps.length === 0 ? (
        <HowItWorksBones />
      ) : (
        <List
          data={steps}
          keyExtractor={(step, index) => `${index} ${step.title}`}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <View style={styles.head}>
              {config?.bg_image ? (
                <Picture source={config.bg_image} resizeMode="contain" style={styles.banner} />
              ) : null}
              <CustomText type="H2" color={colors.white} accessibilityRole="header" aria-level={1}>
                {title}
              </CustomText>
              <CustomText type="P1" color={colors.white}>
                {config?.how_it_works?.description ?? text('how_it_works', 'How it works')}
              </CustomText>
            </View>
          }
          renderItem={({item}) => <Card {...item} />}
        />
      )}
      <View style={[styles.footer, {paddingBottom: bottom + hp(16)}]}>
        <ButtonV2 variant="default" size="medium" icon="bank-card-line" onPress={openForm}>
          {text('login_with_card_num', 'Login With Card Number')}
        </ButtonV2>
      </View>
    </View>
  );
}

/** One step of how it works. */
function Card({image, title, description}: Step) {
  return (
    <View style={styles.step}>
      <View style={styles.square}>
        {image ? <Picture source={image} resizeMode="contain" style={styles.icon} /> : null}
      </View>
      <View style={styles.words}>
        <CustomText type="P1_SB" color={colors.white}>
          {title}
        </CustomText>
        <CustomText type="P2" line={3} color={colors.white}>
          {description}
        </CustomText>
      </View>
    </View>
  );
}

const PlaceHolder = () => (
  <View style={styles.step}>
    <Bone width={54} height={54} radius={12} color={FAINT} />
    <View style={styles.words}>
      <Bone width={120} height={18} radius={6} color={FAINT} />
      <Bone width={200} height={14} radius={6} color={FAINT} />
    </View>
  </View>
);

const HowItWorksBones = () => (
  <View style={[styles.list, styles.bones]}>
    <Bone width="100%" height={200} radius={16} color={FAINT} />
    <Bone width={100} height={32} radius={8} color={FAINT} />
    <Bone width={180} height={24} radius={8} color={FAINT} />
    <PlaceHolder />
    <PlaceHolder />
    <PlaceHolder />
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: main},
  bar: {paddingHorizontal: BAR_SIDE, paddingBottom: hp(8), alignItems: 'flex-start'},
  failure: {flex: 1, margin: wp(16), borderRadius: normalize(24), backgroundColor: colors.white},
  list: {paddingHorizontal: wp(20), paddingBottom: hp(24)},
  bones: {flex: 1, gap: hp(16)},
  head: {gap: hp(8), paddingBottom: hp(12)},
  banner: {width: '100%', height: hp(200), marginBottom: hp(12)},
  step: {flexDirection: 'row', alignItems: 'center', gap: wp(16), paddingVertical: hp(10)},
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(54),
    height: wp(54),
    borderRadius: wp(14),
    backgroundColor: light,
  },
  icon: {width: wp(32), height: wp(32)},
  words: {flex: 1, gap: hp(4)},
  footer: {paddingTop: hp(16), paddingHorizontal: wp(20), backgroundColor: dark},
});
