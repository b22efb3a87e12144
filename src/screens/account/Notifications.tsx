import {
  Divider,
  Letter,
  semanticSize,
  semanticSpacing,
  typography,
  WhatsApp,
} from '@brevant/design-system';
import {Fragment} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Toggle} from '@/components/form/Toggle';
import {Icon} from '@/components/Icon';
import {Page} from '@/components/Page';
import {useDesignSystem} from '@/components/theme';
import {haptic} from '@/device/haptics';
import {openSystemSettings} from '@/device/systemSettings';
import {useText} from '@/hooks/useText';
import type {Preference} from '@/records/customer';

import {PreferenceRow} from './notifications/PreferenceRow';
import {type PreferenceKind, resolveKind} from './notifications/preferenceRules';
import {useNotifications} from './notifications/useNotifications';

const ICONS: Record<PreferenceKind, string | typeof Letter> = {
  order: 'e-bike-line',
  sms: 'chat-line',
  whatsapp: WhatsApp,
  email: Letter,
  invoice: Letter,
  push: 'notification-line',
  other: 'notification-line',
};
/** The text keys of the captions that push and order rows show while they are off. */
const OFF_CAPTIONS: Partial<Record<PreferenceKind, string>> = {
  order: 'order_status_updates_off',
  push: 'promotional_notifications_desc_off',
};

/** Which notices the operator may send, channel by channel. */
export default function Notifications() {
  const text = useText();
  const insets = useSafeAreaInsets();
  const {colors, locale, isArabic} = useDesignSystem();
  const {preferences, handleToggle, ...loading} = useNotifications();

  const sections = [
    {title: text('promotions', 'Promotions'), isPromotion: true},
    {title: text('order', 'Order'), isPromotion: false},
  ]
    .map(({title, isPromotion}) => ({
      title,
      rows: preferences.filter(({type}) => (type === 'promotion') === isPromotion),
    }))
    .filter(({rows}) => rows.length > 0);

  const renderIcon = (kind: PreferenceKind) => {
    const Shape = ICONS[kind];
    const look = {size: semanticSize.icon.l, color: colors['text/base']};
    return typeof Shape === 'string' ? <Icon name={Shape} {...look} /> : <Shape {...look} />;
  };
  const renderRow = (preference: Preference, isLast: boolean) => {
    const {id, name, description, status} = preference;
    const kind = resolveKind(preference);
    const offCaption = status === 1 ? undefined : OFF_CAPTIONS[kind];
    return (
      <PreferenceRow
        key={id}
        label={name}
        caption={offCaption ? text(offCaption) : description}
        actionLabel={offCaption && text('open_settings', 'Open settings')}
        leadIcon={renderIcon(kind)}
        separator={!isLast}
        arabic={isArabic}
        onPress={
          offCaption
            ? () => {
                haptic('impactLight');
                void openSystemSettings();
              }
            : undefined
        }
        trail={
          <Toggle
            value={status === 1}
            arabic={isArabic}
            accessibilityLabel={name}
            onValueChange={isOn => void handleToggle(preference, isOn)}
          />
        }
      />
    );
  };

  return (
    <Page isWhite title={text('Notifications_for_menu', 'Notifications')} load={loading}>
      <ScrollView contentContainerStyle={{paddingBottom: insets.bottom + semanticSpacing.layout.s}}>
        {sections.map(({title, rows}, index) => (
          <Fragment key={title}>
            {index > 0 && <Divider />}
            <CustomText
              color={colors['text/base']}
              accessibilityRole="header"
              style={[typography.title.section[locale], styles.title]}>
              {title}
            </CustomText>
            {rows.map((row, position) => renderRow(row, position === rows.length - 1))}
          </Fragment>
        ))}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingTop: semanticSpacing.section.m,
    paddingBottom: semanticSpacing.section['2xs'],
    paddingHorizontal: semanticSpacing.layout.m,
  },
});
