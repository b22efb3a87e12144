import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CloseButton} from '@/components/buttons/CloseButton';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {WebPage} from '@/device/webPage';
import AnalyticService from '@/services/analytics/AnalyticService';
import useMovaroServices from '@/shop/useMovaroServices';
import {setBannerInfo} from '@/store/home/homeSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {resetFilterStatesAction} from '@/store/listing/filterSlice';
import {wp} from '@/utils/sizing';

const pageOf = (html: string) => `<!doctype html>
<html dir="${isRTL() ? 'rtl' : 'ltr'}">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body {margin: 0; font: 15px/1.5 system-ui, sans-serif; color: ${colors.TextSelected};
    user-select: none; -webkit-user-select: none}
  ::-webkit-scrollbar {display: none}
</style>
<body>${html}</body></html>`;

/** What a banner has to say before it leads anywhere. */
export default function BannerInfoSheet() {
  const dispatch = useAppDispatch();
  const {navigateToListing} = useMovaroServices();
  const info = useAppSelector(state => state.home.bannerInfo);
  const platform_id = info?.button?.navigationPlatformID;
  const close = () => void dispatch(setBannerInfo(null));

  function openVertical() {
    dispatch(resetFilterStatesAction());
    AnalyticService.recordEvent('Platfrom Click', null, {'Screen Name': 'Platform'});
    close();
    navigateToListing({platform_id});
  }

  return (
    <Sheet
      isOpen={info !== null}
      onClose={close}
      handle="none"
      label={info?.title}
      footer={
        platform_id ? (
          <ButtonV2 onPress={openVertical} style={styles.button}>
            {info?.button?.text}
          </ButtonV2>
        ) : null
      }>
      <View style={styles.content}>
        <View style={styles.close}>
          <CloseButton onPress={close} />
        </View>
        {info?.headerImage ? <Picture source={info.headerImage} style={styles.picture} /> : null}
        <CustomText type="H4" accessibilityRole="header">
          {info?.title}
        </CustomText>
        <View style={styles.description}>
          <WebPage source={{html: pageOf(info?.description ?? '')}} />
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {gap: 12, margin: 16, marginBottom: 0},
  close: {alignSelf: 'flex-end'},
  picture: {height: wp(200), borderRadius: wp(16)},
  description: {height: wp(343)},
  button: {margin: 16, marginBottom: 32},
});
