import {StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {OptionRow} from '@/components/OptionRow';
import {PageFooter} from '@/components/PageFooter';
import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {hp, normalize} from '@/utils/sizing';

import {RiderSheetHeader} from './RiderSheetHeader';

/** What it means to book for somebody else, in the operator's words. */
export function RiderInfoSheet({isOpen, onClose}: {isOpen: boolean; onClose: () => void}) {
  const text = useText();
  const info = useAppSelector(state => selectRideBooking(state).contactList?.infoModal);
  const title = info?.title ?? '';
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      label={title || text('rider_info', 'How this works')}
      header={
        <RiderSheetHeader
          headerTitle={title}
          second={{icon: 'ri-close-line', label: text('close', 'Close'), onPress: onClose}}
        />
      }
      footer={
        <PageFooter isFlat>
          <ButtonV2 size="medium" onPress={onClose}>
            {text('done', 'Done')}
          </ButtonV2>
        </PageFooter>
      }>
      <SheetBody>
        {info?.bannerUrl ? (
          <Picture source={info.bannerUrl} resizeMode="cover" style={styles.banner} />
        ) : null}
        {info?.descriptions.map(({icon, title: point, desc}) => (
          <OptionRow key={point} icon={icon} title={point} subtitle={desc} />
        ))}
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  banner: {width: '100%', height: hp(160), borderRadius: normalize(24)},
});
