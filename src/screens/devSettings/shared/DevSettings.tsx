import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {BACK_END_PAGE} from '@/constants/buildSettings';
import {openOutside} from '@/device/links';
import {EndPointSwitcher, GoEndPointSwitcher} from '@/screens/devSettings/EndPointSwitchers';
import {
  AmplifySwitcher,
  GoPaymentEnvSwitcher,
  PaymentEnvSwitcher,
} from '@/screens/devSettings/EnvironmentSwitchers';

import {Button} from './Button';
import {ButtonContainer} from './ButtonContainer';

/** `logoutNow` is the host screen's way to sign out. */
type Props = {logoutNow: () => Promise<void>};

/** What testers change from inside a developer build. */
export function DevSettings({logoutNow}: Props) {
  const navigation = useNavigation();
  return (
    <View style={styles.blocks}>
      <EndPointSwitcher logoutNow={logoutNow} />
      <GoEndPointSwitcher />
      <PaymentEnvSwitcher />
      <GoPaymentEnvSwitcher />
      <AmplifySwitcher />
      {BACK_END_PAGE ? (
        <ButtonContainer containerHeading="Local back end">
          <Button
            text="What the app sends"
            iconName="server-line"
            onPress={() => void openOutside(BACK_END_PAGE)}
          />
        </ButtonContainer>
      ) : null}
      <ButtonContainer containerHeading="Components" addSeparator>
        <Button text="Kit of the app" onPress={() => navigation.navigate('DevKit')} />
        <Button text="Design system" onPress={() => navigation.navigate('DevShowcase')} />
      </ButtonContainer>
    </View>
  );
}

const styles = StyleSheet.create({blocks: {gap: 20}});
