import {type RouteProp, useRoute} from '@react-navigation/native';

import {Card} from '@/components/Card';
import {Input} from '@/components/form/Input';
import {MultilineInput} from '@/components/form/MultilineInput';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import {PaymentConfirmationSheet} from '@/screens/checkout/shared/sections/notices/PaymentConfirmationSheet';
import {ErrandTerms} from '@/screens/errands/info/ErrandTerms';
import {HowItWorks} from '@/screens/errands/info/HowItWorks';
import {LearnMoreButton} from '@/screens/errands/info/LearnMoreButton';

import {EndCard} from './EndCard';
import {Footer} from './Footer';
import {usePickAndDrop} from './usePickAndDrop';

/** Sends a rider from one person to another. */
export default function PickAndDrop() {
  const text = useText();
  const {params} = useRoute<RouteProp<PrivateParams, 'PickAndDrop'>>();
  const parcel = usePickAndDrop();
  const {form, change, filled, showsMissing} = parcel;
  return (
    <Page title={text('parcel_title', 'Send a parcel')} footer={<Footer parcel={parcel} />}>
      <PageScroll>
        <HowItWorks isPickAndDrop opener={params} />
        <EndCard
          title={text('parcel_from', 'Pick up from')}
          icon="radio-button"
          end={parcel.pickUp}
          onChoose={() => parcel.choose('pickUp')}
          isMissing={showsMissing && !filled.pickup_address}
          name={form.pickup_name}
          nameLabel={text('parcel_sender', 'Who hands it over?')}
          onChangeName={pickup_name => change({pickup_name})}
          number={form.pickup_mobile_number}
          isWrong={parcel.isWrong(form.pickup_mobile_number)}
          onChangeNumber={pickup_mobile_number => change({pickup_mobile_number})}
        />
        <EndCard
          title={text('parcel_to', 'Deliver to')}
          icon="map-pin"
          end={parcel.dropOff}
          onChoose={() => parcel.choose('dropOff')}
          isMissing={showsMissing && !filled.drop_off_address}
          name={form.drop_off_name}
          nameLabel={text('parcel_recipient', 'Who receives it?')}
          onChangeName={drop_off_name => change({drop_off_name})}
          number={form.drop_off_mobile_number}
          isWrong={parcel.isWrong(form.drop_off_mobile_number)}
          onChangeNumber={drop_off_mobile_number => change({drop_off_mobile_number})}
        />
        <Card
          title={text('parcel_what', 'What are you sending?')}
          end={<LearnMoreButton isPickAndDrop />}>
          <Input
            label={text('parcel_item', 'A cake, a set of keys …')}
            value={form.item_description}
            onChangeText={item_description => change({item_description})}
          />
          <MultilineInput
            accessibilityLabel={text('parcel_comment', 'Note for the rider (optional)')}
            placeholder={text('parcel_comment', 'Note for the rider (optional)')}
            value={form.comment}
            onChangeText={comment => change({comment})}
          />
        </Card>
        <ErrandTerms isPickAndDrop />
      </PageScroll>
      <PaymentConfirmationSheet
        confirmation={parcel.question}
        onConfirmPressed={parcel.confirm}
        onCancel={parcel.dismiss}
      />
    </Page>
  );
}
