import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {GiftInfo} from '@/records/challenge';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';
import {wp} from '@/utils/sizing';

/** `request` is set while a won gift has no address; `chooseAddress` opens the chooser for it. */
export function useGiftAddress(challengeId: GiftInfo['id']) {
  const dispatch = useAppDispatch();
  const request = useAppSelector(state => state.home.reward.address_info);
  const chooseAddress = () => {
    dispatch(
      setMyAddressModalAction({
        isMyAddressModalOpen: true,
        isMyAddressModalChallengeOpen: true,
        reward_id: request?.reward_id ?? challengeId,
      }),
    );
  };
  return {request, chooseAddress};
}

/** Asks again for the address of a gift that the customer has left without one. */
export function GiftAddress({challengeId}: {challengeId: GiftInfo['id']}) {
  const text = useText();
  const {request, chooseAddress} = useGiftAddress(challengeId);
  return (
    request && (
      <View style={styles.card}>
        <CustomText type="H5">
          {request.title || text('challenge_gift_waits', 'Your gift needs an address')}
        </CustomText>
        <CustomText type="P3" color={colors.secondary.text}>
          {request.description}
        </CustomText>
        <ButtonV2 variant="primary" onPress={chooseAddress}>
          {text('challenge_choose_address', 'Choose an address')}
        </ButtonV2>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  card: {gap: wp(8), padding: wp(16), borderRadius: wp(24), backgroundColor: WHITE},
});
