import {Card} from '@/components/Card';
import {MultilineInput} from '@/components/form/MultilineInput';
import {OptionRow, SwitchRow} from '@/components/OptionRow';
import {Segment, Segments} from '@/components/Segments';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';

import {GiftDetailsSheet} from './GiftDetailsSheet';
import type {Gift} from './useGift';

export function GiftSection({gift}: {gift: Gift}) {
  const text = useText();
  const {itsGift, wrapsGifts, details} = gift;
  if (!gift.isOffered) {
    return null;
  }
  const messageLabel = text('checkout_gift_message', 'Message on the card');
  return (
    <Card title={text('checkout_for_whom', 'Who is it for?')}>
      <Segments>
        <Segment
          label={text('checkout_for_me', 'For me')}
          isSelected={!itsGift}
          onPress={() => gift.handleIndexChangeforsegment(0)}
        />
        <Segment
          label={
            wrapsGifts
              ? text('checkout_as_gift', 'Send as a gift')
              : text('checkout_for_other', 'Someone else')
          }
          isSelected={itsGift}
          onPress={() => gift.handleIndexChangeforsegment(1)}
        />
      </Segments>
      {itsGift && (
        <>
          <OptionRow
            icon={wrapsGifts ? 'gift' : 'user-add'}
            iconColor={colors.primary}
            title={details.To || text('checkout_add_recipient', 'Add the recipient')}
            subtitle={details.mobile && leftToRight(details.mobile)}
            onPress={() => gift.setEditing(true)}
          />
          {wrapsGifts && (
            <MultilineInput
              accessibilityLabel={messageLabel}
              placeholder={messageLabel}
              value={gift.message}
              onChangeText={gift.setMessage}
            />
          )}
          <SwitchRow
            icon="user"
            title={text('checkout_anonymous', 'Send anonymously')}
            subtitle={text('checkout_anonymous_about', 'They will not see your details')}
            isOn={gift.Send_Anonymously}
            onToggle={gift.toggleAnonymous}
          />
        </>
      )}
      <GiftDetailsSheet
        isOpen={gift.isEditing}
        details={details}
        asksForEmail={gift.isYGGOrder}
        onConfirm={gift.confirmDetails}
        onClose={() => gift.setEditing(false)}
      />
    </Card>
  );
}
