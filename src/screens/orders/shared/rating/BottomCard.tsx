import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import Button from '@/components/buttons/Button';
import {SectionCard} from '@/components/SectionCard';
import {useText} from '@/hooks/useText';

/** The end of a rating sheet, with its one button; "Continue" unless it says otherwise. */
export function BottomCard({style, ...button}: Partial<ComponentProps<typeof Button>>) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  return (
    <SectionCard isRounded={false} style={[styles.card, {paddingBottom: bottom + 16}]}>
      <Button
        text={text('ContinueButton', 'Continue')}
        {...button}
        style={[styles.button, style]}
      />
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: {marginBottom: 0, borderTopStartRadius: 32, borderTopEndRadius: 32},
  button: {marginHorizontal: 0, marginVertical: 0, borderRadius: 32},
});
