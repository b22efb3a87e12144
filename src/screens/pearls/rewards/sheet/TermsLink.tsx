import {type ComponentProps, useRef} from 'react';
import {StyleSheet, TouchableOpacity} from 'react-native';

import {CustomText} from '@/components/CustomText';
import type {ModalizeHandle} from '@/components/feedback/CustomModalize';
import {useText} from '@/hooks/useText';

import {TCSheet} from './TCSheet';

/** The link to a reward's terms, with their sheet. Nothing for a reward without terms. */
export function TermsLink(props: Omit<ComponentProps<typeof TCSheet>, 'ref'>) {
  const text = useText();
  const sheet = useRef<ModalizeHandle>(null);
  if (!props.content) {
    return null;
  }
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={12}
        onPress={() => sheet.current?.open()}
        style={styles.link}>
        <CustomText type="P2_MEDIUM" style={styles.label}>
          {text('reward_terms', 'Terms & Conditions')}
        </CustomText>
      </TouchableOpacity>
      <TCSheet ref={sheet} {...props} />
    </>
  );
}

const styles = StyleSheet.create({
  link: {alignSelf: 'center'},
  label: {textDecorationLine: 'underline'},
});
