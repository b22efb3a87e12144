import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {KeyConstants} from '@/constants/buildSettings';
import {colors} from '@/constants/palette';
import {deviceInfo} from '@/device/deviceInfo';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {type AccountEntry, AccountRow, AccountTile} from '@/screens/account/AccountRow';
import {LanguageRow} from '@/screens/account/LanguageRow';
import {ProCard} from '@/screens/account/ProCard';
import {ProfileCard} from '@/screens/account/ProfileCard';
import {Settings} from '@/screens/account/settingsIcons';
import {useAccount} from '@/screens/account/useAccount';
import {logoutNow, useLogout} from '@/screens/account/useLogout';
import {DevSettings} from '@/screens/devSettings/shared/DevSettings';
import {AccountPearlsCard} from '@/screens/pearls/shared/AccountPearlsCard';
import {useLoyaltyExperiment} from '@/shop/pearls/useLoyaltyExperiment';
import {localCountryName} from '@/store/app/phoneCountries';
import {selectProType} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

type AccountProps = {
  /** Among the tabs of hotels, customer care answers about bookings. */
  type?: 'hotel';
};

export default function Account({type}: AccountProps) {
  const text = useText();
  const go = useGo();
  const logout = useLogout();
  const {tiles, own, more, handleProfilePress, navigationHandler} = useAccount(type);
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const isMember = Boolean(useAppSelector(selectProType));
  const hasPearls = useLoyaltyExperiment(isLogin);
  const country = useAppSelector(
    state =>
      state.app.country ?? state.country.country_data ?? state.splash.splashData.country?.[0],
  );

  const rowsOf = (entries: AccountEntry[]) =>
    entries.map(entry => <AccountRow key={entry.label} {...entry} />);

  return (
    <Page onBack={null} title={text('account_label_in_settings', 'Account')}>
      <PageScroll>
        <ProfileCard onPress={handleProfilePress} />
        {hasPearls && <AccountPearlsCard style={styles.pearls} />}
        {isLogin && (
          <View style={styles.tiles}>
            {tiles.map(tile => (
              <AccountTile key={tile.label} {...tile} />
            ))}
          </View>
        )}
        <ProCard
          isMember={isMember}
          onPress={navigationHandler(isMember ? 'PRO_SUBSCRIPTION_DETAILS' : 'MOVARO_PRO', true)}
        />
        {isLogin && <View style={styles.card}>{rowsOf(own)}</View>}
        <View style={styles.card}>
          <LanguageRow />
          <AccountRow
            icon={Settings.Country}
            label={text('country_in_settings', 'Country')}
            value={country && localCountryName(country.english_name)}
            onPress={() => go('Settings', 'ChooseCountry')}
          />
        </View>
        <View style={styles.card}>{rowsOf(more)}</View>
        {isLogin && (
          <ButtonV2 variant="default" size="medium" onPress={logout}>
            {text('Logout', 'Log out')}
          </ButtonV2>
        )}
        {KeyConstants.IS_DEV_MODE && (
          <View style={[styles.card, styles.developer]}>
            <CustomText type="H4" color={colors.TextSelected} accessibilityRole="header">
              Developer
            </CustomText>
            <DevSettings logoutNow={logoutNow} />
          </View>
        )}
        <CustomText type="P3" textAlign="center" color={colors.TextUnselected}>
          {`${text('app_version', 'Version')} ${deviceInfo.appVersion}`}
        </CustomText>
      </PageScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  // The card's own grey would melt into this page.
  pearls: {backgroundColor: colors.white},
  tiles: {flexDirection: 'row', gap: wp(8)},
  card: {
    paddingVertical: hp(4),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  developer: {gap: hp(12), paddingVertical: hp(16), paddingHorizontal: wp(16)},
});
