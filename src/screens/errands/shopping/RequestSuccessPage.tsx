import {type RouteProp, useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageHeading} from '@/components/headers/PageHeading';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {returnTo} from '@/hooks/moves';
import {useGo} from '@/hooks/useGo';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import {ThankYouPageImages} from '@/screens/orders/shared/ThankYouPageImages';
import {selectErrandDetail} from '@/store/errands/buyAndDeliverSlice';
import {errandFields} from '@/store/errands/errandFields';
import {getOrderDetails} from '@/store/errands/errandRequests';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {hp, normalize, SCREEN_HEIGHT, wp} from '@/utils/sizing';

const goHome = () => returnTo('Bottom', 'Home');

/** The list has reached the shops. Nothing leads back to the form. */
export default function RequestSuccessPage() {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {bottom} = useSafeAreaInsets();
  const {params} = useRoute<RouteProp<PrivateParams, 'RequestSuccessPage'>>();
  const order_id = Number(params.order_id);
  const detail = useAppSelector(state => selectErrandDetail(state, order_id));
  useLoad(signal => {
    const fields = errandFields(readState());
    return dispatch(
      getOrderDetails({...fields, order_id, location_id: undefined}, {signal}),
    ).unwrap();
  }, order_id);
  useBackRequest(useIsSeen(), goHome);

  const {order_sucess_track: CheckMark} = ThankYouPageImages;
  return (
    <View style={styles.page}>
      {detail?.image_placed ? <FocusedStatusBar barStyle="light-content" /> : null}
      <Picture source={detail?.image_placed} style={styles.picture} />
      <View style={[styles.panel, {paddingBottom: bottom + hp(24)}]}>
        <CheckMark />
        <CustomText type="H2" textAlign="center" color={colors.TextSelected}>
          {detail?.order.title}
        </CustomText>
        <PageHeading type="P1_MEDIUM" textAlign="center" color={colors.TextSelected}>
          {text('request_sent', 'Request sent successfully')}
        </PageHeading>
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected} style={styles.fill}>
          {detail?.order.subtitle}
        </CustomText>
        <View style={styles.buttons}>
          <ButtonV2 size="medium" onPress={goHome}>
            {text('Home', 'Home')}
          </ButtonV2>
          <ButtonV2
            size="medium"
            variant="primary_text"
            onPress={() => go('Private', 'SelectQuotations', {order_id})}>
            {text('Track_Button_title_in_thank_you_page', 'Track order')}
          </ButtonV2>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  // On a small phone it makes way for the buttons.
  picture: {flexShrink: 1, height: SCREEN_HEIGHT * 0.49},
  panel: {
    flexGrow: 1,
    alignItems: 'center',
    gap: hp(8),
    marginTop: -normalize(32),
    paddingTop: hp(24),
    paddingHorizontal: wp(24),
    borderTopStartRadius: normalize(32),
    borderTopEndRadius: normalize(32),
    backgroundColor: colors.white,
  },
  fill: {flexGrow: 1},
  buttons: {alignSelf: 'stretch', gap: hp(4)},
});
