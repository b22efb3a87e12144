import {type RouteProp, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {KeyboardAvoidingView, StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {MultilineInput} from '@/components/form/MultilineInput';
import {PageTitle} from '@/components/headers/PageTitle';
import TopNavbar from '@/components/headers/TopNavbar';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import {PaymentConfirmationSheet} from '@/screens/checkout/shared/sections/notices/PaymentConfirmationSheet';
import {ErrandTerms} from '@/screens/errands/info/ErrandTerms';
import {HowItWorks} from '@/screens/errands/info/HowItWorks';
import {LearnMoreButton} from '@/screens/errands/info/LearnMoreButton';

import {ItemList} from './ItemList';
import {type ListItem, useShoppingRequest} from './useShoppingRequest';

/** A list of things that a rider buys and brings. */
export default function BuyAndDeliver() {
  const text = useText();
  const {params} = useRoute<RouteProp<PrivateParams, 'BuyAndDeliver'>>();
  const [items, setItems] = useState<ListItem[]>([]);
  const [draft, setDraft] = useState('');
  const [comment, setComment] = useState('');
  // What still stands in the field is on the list too.
  const written = draft.trim() ? [...items, {item_desc: draft.trim(), quantity: 1}] : items;
  const {placeOrder, isSending, question, dismiss} = useShoppingRequest(written, comment);
  const title = text('buy_for_me_title', 'Buy for me');
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <PageTitle title={title} />
      <TopNavbar isBackEnabled isLocationSelectionEnabled isLocationCentered isFromBuyAndDeliver />
      <PageScroll style={styles.fill}>
        <HowItWorks isPickAndDrop={false} opener={params} />
        <Card
          title={text('buy_for_me_list', 'What do you need?')}
          end={<LearnMoreButton isPickAndDrop={false} />}>
          <ItemList items={items} onChange={setItems} draft={draft} onChangeDraft={setDraft} />
        </Card>
        <Card title={text('buy_for_me_comment', 'Anything the rider should know?')}>
          <MultilineInput
            accessibilityLabel={text('buy_for_me_comment', 'Anything the rider should know?')}
            placeholder={text(
              'buy_for_me_comment_hint',
              'A shop you prefer, or what to take instead',
            )}
            value={comment}
            onChangeText={setComment}
          />
        </Card>
        <ErrandTerms isPickAndDrop={false} />
      </PageScroll>
      <PageFooter>
        <ButtonV2
          size="medium"
          isLoading={isSending}
          disabled={written.length === 0}
          onPress={() => placeOrder(false)}>
          {text('buy_for_me_send', 'Ask for offers')}
        </ButtonV2>
      </PageFooter>
      <PaymentConfirmationSheet
        confirmation={question}
        onConfirmPressed={() => placeOrder(true)}
        onCancel={dismiss}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  fill: {flex: 1},
});
