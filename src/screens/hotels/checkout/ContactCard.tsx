import {useState} from 'react';

import {Card} from '@/components/Card';
import {Input} from '@/components/form/Input';
import {PhoneInput} from '@/components/form/PhoneInput';
import {Segment, Segments} from '@/components/Segments';
import {useText} from '@/hooks/useText';

import type {ContactForm} from './useContactForm';

export function ContactCard({form: {contact, wrong, change}}: {form: ContactForm}) {
  const text = useText();
  const [initial] = useState(contact);
  const titles = [
    {title: 'Mr', label: text('hotel_checkout_mr', 'Mr')},
    {title: 'Ms', label: text('hotel_checkout_ms', 'Ms')},
  ] as const;
  return (
    <Card
      title={text('hotel_checkout_contact', 'Contact details')}
      subtitle={text('hotel_checkout_contact_hint', 'We send the confirmation here')}>
      <Segments>
        {titles.map(({title, label}) => (
          <Segment
            key={title}
            label={label}
            isSelected={contact.title === title}
            onPress={() => change({title})}
          />
        ))}
      </Segments>
      <Input
        label={text('first_name', 'First name')}
        value={contact.name}
        error={wrong?.name}
        autoComplete="given-name"
        onChangeText={name => change({name})}
      />
      <Input
        label={text('last_name', 'Last name')}
        value={contact.surName}
        error={wrong?.surName}
        autoComplete="family-name"
        onChangeText={surName => change({surName})}
      />
      <Input
        label={text('email', 'Email')}
        value={contact.email}
        error={wrong?.email}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        onChangeText={email => change({email})}
      />
      <PhoneInput
        autoFocus={false}
        showError={wrong?.mobile}
        initialCallingCode={initial.country_code.slice(1)}
        initialPhoneNumber={initial.Customer_mobile}
        onChangeNumber={({countryCode, mobile}) =>
          change({country_code: `+${countryCode}`, Customer_mobile: mobile})
        }
      />
    </Card>
  );
}
