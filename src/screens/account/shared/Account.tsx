import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {OptionRow} from '@/components/OptionRow';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {KeyConstants} from '@/constants/buildSettings';
import {colors} from '@/constants/palette';
import {deviceInfo} from '@/device/deviceInfo';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {type AccountEntry, AccountTile} from '@/screens/account/AccountTile';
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
import {wp} from '@/utils/sizing';

type AccountProps = {
  /** Among the tabs of hotels, customer care answers about bookings. */
  type?: 'hotel';
  /** Where the page is not a tab of a bar. */
  onBack?: () => void;
};

export default function Account({type, onBack}: AccountProps) {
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
    entries.map(({label, ...row}) => <OptionRow key={label} title={label} {...row} />);

  return (
    <Page onBack={onBack ?? null} title={text('account_label_in_settings', 'Account')}>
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
        {isLogin && <Card>{rowsOf(own)}</Card>}
        <Card>
          <LanguageRow />
          <OptionRow
            icon={Settings.Country}
            title={text('country_in_settings', 'Country')}
            value={country && localCountryName(country.english_name)}
            onPress={() => go('Settings', 'ChooseCountry')}
          />
        </Card>
        <Card>{rowsOf(more)}</Card>
        {isLogin && (
          <ButtonV2 variant="default" size="medium" onPress={logout}>
            {text('Logout', 'Sign out')}
          </ButtonV2>
        )}
        {KeyConstants.IS_DEV_MODE && (
          <Card title="Developer">
            <DevSettings logoutNow={logoutNow} />
          </Card>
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
});
