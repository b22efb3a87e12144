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

type PageNumber = 1 | 2 | 3;
type Props = {onClose: () => void; onChangePage: (page: PageNumber) => void};

/** Three pictures, one after the other: inviting, the friend's order, the reward. */
export function InviteInfo({onClose}: Pick<Props, 'onClose'>) {
  const [page, onChangePage] = useState<PageNumber>(1);
  const props = {onClose, onChangePage};
  if (page === 1) {
    return <Page {...props} number={1} next={2} />;
  }
  return page === 2 ? <OrderInfo {...props} /> : <RewardInfor {...props} />;
}

const OrderInfo = (props: Props) => <Page {...props} number={2} previous={1} next={3} />;
const RewardInfor = (props: Props) => <Page {...props} number={3} previous={2} />;

type PageProps = Props & {number: PageNumber; previous?: PageNumber; next?: PageNumber};

function Page({number, previous, next, onClose, onChangePage}: PageProps) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const pages = useAppSelector(state => selectInvite(state).invite_data?.data?.onBoarding);
  const goOn = () => {
    if (next) {
      haptic('impactLight');
      onChangePage(next);
    } else {
      onClose();
    }
  };

  return (
    <View style={ratingSheetStyles.container}>
      <Picture
        source={pages?.[number - 1]?.image}
        {...(previous && {priority: 'high', cachePolicy: 'memory-disk'})}
        style={StyleSheet.absoluteFill}
      />
      <CircleButtonV2
        iconName={previous ? 'arrow-left' : 'close'}
        accessibilityLabel={previous ? text('back', 'Back') : text('close', 'Close')}
        onPress={previous ? () => onChangePage(previous) : onClose}
        style={ratingSheetStyles.backButton}
      />
      {previous && (
        <Pressable
          accessibilityRole="button"
          onPress={onClose}
          style={[ratingSheetStyles.skipButton, styles.skip]}>
          <CustomText style={ratingSheetStyles.skipButtonText}>{text('SKIP', 'SKIP')}</CustomText>
        </Pressable>
      )}
      <ButtonV2 onPress={goOn} style={[styles.next, {bottom: insets.bottom + hp(20)}]}>
        {next ? text('Next', 'Next') : text('got_it', 'Got it')}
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
