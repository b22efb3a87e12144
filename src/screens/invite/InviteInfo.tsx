import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {ratingSheetStyles} from '@/screens/orders/shared/rating/ratingSheetStyles';
import {useAppSelector} from '@/store/hooks';
import {selectInvite} from '@/store/invite/inviteSlice';
import {hp, wp} from '@/utils/sizing';

const LAST_PAGE = 3;

/** Three pictures, one after the other: inviting, the friend's order, the reward. */
export function InviteInfo({onClose}: {onClose: () => void}) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const pages = useAppSelector(state => selectInvite(state).invite_data?.data?.onBoarding);
  const [page, setPage] = useState(1);
  const isFirst = page === 1;
  const next = () => {
    haptic('impactLight');
    setPage(page + 1);
  };

  return (
    <View style={ratingSheetStyles.container}>
      <Picture
        source={pages?.[page - 1]?.image}
        {...(!isFirst && {priority: 'high', cachePolicy: 'memory-disk'})}
        style={StyleSheet.absoluteFill}
      />
      <CircleButtonV2
        iconName={isFirst ? 'close' : 'arrow-left'}
        accessibilityLabel={isFirst ? text('close', 'Close') : text('back', 'Back')}
        onPress={isFirst ? onClose : () => setPage(page - 1)}
        style={ratingSheetStyles.backButton}
      />
      {!isFirst && (
        <Pressable
          accessibilityRole="button"
          onPress={onClose}
          style={[ratingSheetStyles.skipButton, styles.skip]}>
          <CustomText style={ratingSheetStyles.skipButtonText}>{text('SKIP', 'SKIP')}</CustomText>
        </Pressable>
      )}
      <ButtonV2
        onPress={page === LAST_PAGE ? onClose : next}
        style={[styles.next, {bottom: insets.bottom + hp(20)}]}>
        {page === LAST_PAGE ? text('got_it', 'Got it') : text('Next', 'Next')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  // The picture behind it may have any colour.
  skip: {
    marginTop: -hp(10),
    paddingVertical: hp(6),
    paddingHorizontal: wp(14),
    borderRadius: 100,
    backgroundColor: colors.white,
  },
  next: {position: 'absolute', start: wp(16), end: wp(16)},
});
