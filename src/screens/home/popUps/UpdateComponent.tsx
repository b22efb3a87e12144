import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CloseButton} from '@/components/buttons/CloseButton';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {deviceInfo} from '@/device/deviceInfo';
import {openOutside} from '@/device/links';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

type Props = {isOpen: boolean; onClose: () => void; onClosed: () => void};

/** Sends the customer to the store. A forced update cannot be closed. */
export function UpdateComponent({isOpen, onClose, onClosed}: Props) {
  const text = useText();
  const isForced = useAppSelector(state => state.splash.splashData.force_update);
  const link = useAppSelector(({splash: {splashData}}) =>
    deviceInfo.systemName === 'ios' ? splashData.ios_link : splashData.android_link,
  );
  const title = text('New_Update_is_Available', 'A new update is available');
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      onClosed={onClosed}
      isDismissible={!isForced}
      handle={isForced ? 'none' : 'above'}
      label={title}>
      <View style={styles.content}>
        <View style={styles.header}>
          <CustomText type="H4" accessibilityRole="header" style={styles.title}>
            {title}
          </CustomText>
          {!isForced && <CloseButton onPress={onClose} />}
        </View>
        <View style={styles.halo}>
          <View style={styles.badge}>
            <Icon name="sparkling-line" size={wp(44)} color={colors.white} />
          </View>
        </View>
        <CustomText type="P1" textAlign="center" color={colors.TextUnselected}>
          {text(
            'A_new_Version_is_released_Please_Update_to_get_the_new_Features',
            'A new version is out. Please update to get the new features.',
          )}
        </CustomText>
        <ButtonV2
          icon="share-box-line"
          iconPosition="end"
          onPress={() => link && void openOutside(link)}>
          {text('Update_Now', 'Update now')}
        </ButtonV2>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {gap: wp(20), padding: wp(16)},
  header: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  title: {flex: 1},
  halo: {alignSelf: 'center', padding: wp(24), borderRadius: wp(80), backgroundColor: '#EADDFB'},
  badge: {padding: wp(20), borderRadius: wp(26), backgroundColor: colors.primary},
});
