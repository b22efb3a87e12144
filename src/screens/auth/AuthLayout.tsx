import type {ReactNode} from 'react';
import {KeyboardAvoidingView, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {colors} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

type AuthLayoutProps = {header: ReactNode; children: ReactNode; bottom: ReactNode};

/** A page of the sign-in: its `bottom` stays above the keyboard. */
export function AuthLayout({header, children, bottom}: AuthLayoutProps) {
  const insets = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      {header}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.fill}
        contentContainerStyle={styles.body}>
        {children}
      </ScrollView>
      <View style={[styles.bottom, {paddingBottom: Math.max(insets.bottom, hp(16))}]}>
        {bottom}
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.white},
  fill: {flex: 1},
  body: {paddingTop: hp(24), paddingBottom: hp(16), paddingHorizontal: wp(16)},
  bottom: {gap: hp(12), paddingTop: hp(12), paddingHorizontal: wp(16)},
});
