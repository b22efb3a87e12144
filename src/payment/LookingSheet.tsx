import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {LoadingMark} from '@/components/LoadingMark';
import {useUnreadGuard} from '@/components/secondPress';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';

import type {Decision} from './ending';
import {CUSTOMERS} from './patience';

export type Looking = {
  /** When the payment was sent, or when its page said "paid". */
  since: number;
  listLabel: string;
  decide: (decision: Decision) => void;
};

/** Says that an outcome is being looked for, and after a minute asks what to do. */
export function LookingSheet({looking}: {looking?: Looking}) {
  const text = useText();
  return (
    <Sheet
      isOpen={looking !== undefined}
      isDismissible={false}
      onClose={() => {}}
      title={text('payment_looking', 'Checking your payment')}>
      {looking && <Content key={looking.since} {...looking} />}
    </Sheet>
  );
}

function Content({since, listLabel, decide}: Looking) {
  const text = useText();
  const [askAt, setAskAt] = useState(since + CUSTOMERS);
  const [isAsking, setAsking] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setAsking(true), askAt - Date.now());
    return () => clearTimeout(timer);
  }, [askAt]);

  useUnreadGuard(isAsking);

  function wait() {
    setAsking(false);
    setAskAt(Date.now() + CUSTOMERS);
  }
  const words = isAsking
    ? text(
        'payment_looking_in_vain',
        'We cannot see your payment yet, but it may still go through. If you pay again now, you may be charged twice.',
      )
    : text(
        'payment_looking_about',
        'There is no clear answer yet, so we are checking whether your payment went through. This can take a minute.',
      );
  return (
    <SheetBody>
      <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
        {words}
      </CustomText>
      {isAsking ? (
        <>
          <ButtonV2 onPress={wait}>{text('payment_keep_waiting', 'Keep waiting')}</ButtonV2>
          <ButtonV2 variant="secondary" onPress={() => decide('list')}>
            {listLabel}
          </ButtonV2>
          <ButtonV2 variant="secondary" onPress={() => decide('again')}>
            {text('payment_again', 'Pay again')}
          </ButtonV2>
        </>
      ) : (
        <View style={styles.mark}>
          <LoadingMark size={70} color={colors.primary} />
        </View>
      )}
    </SheetBody>
  );
}

const styles = StyleSheet.create({mark: {alignItems: 'center', paddingVertical: 24}});
