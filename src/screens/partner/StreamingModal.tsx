import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {SectionCard} from '@/components/SectionCard';
import {Sheet} from '@/components/Sheet';
import {typography} from '@/components/theme';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {ThankYouPageImages} from '@/screens/orders/shared/ThankYouPageImages';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setStreamModal, setSuccessMessage, setSuccessModal} from '@/store/streaming/streamingSlice';
import {hp, wp} from '@/utils/sizing';

import {JoinForm} from './JoinForm';

/** The sheets of a partner programme: the form that joins it, and the confirmation. */
export default function StreamingModal() {
  const text = useText();
  const dispatch = useAppDispatch();
  const {bottom} = useSafeAreaInsets();
  const {streamModal, successModal, success_message, program_id} = useAppSelector(
    state => state.streaming,
  );
  const closeForm = () => dispatch(setStreamModal(false));
  const closeSuccess = () => {
    dispatch(setSuccessModal(false));
    dispatch(setSuccessMessage(''));
  };
  const formTitle = text('program_form_title', 'Confirm your details');
  const successTitle = text('Success', 'Success');

  return (
    <>
      <Sheet isOpen={streamModal} label={formTitle} onClose={closeForm}>
        <Titled title={formTitle} bottom={bottom} onClose={closeForm}>
          <JoinForm program_id={program_id} />
        </Titled>
      </Sheet>
      <Sheet isOpen={successModal} label={successTitle} onClose={closeSuccess}>
        <Titled title={successTitle} bottom={bottom} onClose={closeSuccess}>
          <View style={styles.success}>
            <ThankYouPageImages.order_sucess_track width={wp(96)} height={wp(96)} />
            <CustomText type="P1_MEDIUM" textAlign="center" color={colors.TextSelected}>
              {success_message}
            </CustomText>
          </View>
        </Titled>
      </Sheet>
    </>
  );
}

type TitledProps = {title: string; bottom: number; onClose: () => void; children: ReactNode};

const Titled = ({title, bottom, onClose, children}: TitledProps) => (
  <SectionCard
    showClose
    title={title}
    titleStyle={typography.H4}
    rowGap={hp(12)}
    onCloseClicked={onClose}
    style={{paddingTop: 0, paddingBottom: bottom + hp(16)}}>
    {children}
  </SectionCard>
);

const styles = StyleSheet.create({
  success: {alignItems: 'center', gap: hp(20), padding: wp(16)},
});
