import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {CustomSticker} from '@/records/productDetails';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectCustomStickersGreetings} from '@/store/popupOptions/popupOptionsSlice';
import {getCustomStickersConfigAction} from '@/store/productDetails/productDetailsRequests';
import {wp} from '@/utils/sizing';

import {findRandomGreeting, MESSAGE_LENGTH, NAME_LENGTH} from './findRandomGreeting';
import {GreetingMessages, type GreetingMessagesHandle} from './GreetingMessages';
import {RecentNames} from './RecentNames';
import {getRecentStickerNames, removeRecentStickerName} from './recentStickerNames';
import {StickerField} from './StickerField';
import {StickerPreview} from './StickerPreview';

type Props = {
  sticker: CustomSticker;
  vendorLogo?: string;
  onSave: (sticker: CustomSticker) => void;
};

/** The inside of the sticker sheet. It loads names and greetings when the sheet opens. */
export function StickerForm({sticker, vendorLogo, onSave}: Props) {
  const [draft, setDraft] = useState(sticker);
  const insets = useSafeAreaInsets();
  const text = useText();
  const dispatch = useAppDispatch();
  const list = useRef<GreetingMessagesHandle>(null);
  const greetings = useAppSelector(selectCustomStickersGreetings);
  const loading = useLoad(
    async signal =>
      greetings ?? dispatch(getCustomStickersConfigAction(undefined, {signal})).unwrap(),
  );
  const storedNames = useLoad(getRecentStickerNames).reply;
  const [keptNames, setKeptNames] = useState<string[]>();
  const own = greetings?.[isRTL() ? 'ar' : 'en'] ?? [];

  const setName = (name: string) => setDraft({...draft, display_name: name.slice(0, NAME_LENGTH)});
  const setMessage = (message: string) =>
    setDraft({...draft, message: message.slice(0, MESSAGE_LENGTH)});
  const surprise = () => {
    haptic('impactLight');
    setMessage(findRandomGreeting(own, draft.message));
  };
  const openList = () => {
    if (loading.status === 'failed') {
      loading.retry();
    }
    list.current?.open();
  };

  return (
    <View style={[styles.form, {paddingBottom: Math.max(insets.bottom, wp(16))}]}>
      <StickerPreview
        displayName={draft.display_name}
        message={draft.message}
        vendorLogo={vendorLogo}
      />
      <StickerField
        label={text('sticker_name', 'Name')}
        placeholder={text('sticker_name_hint', 'Who is it for?')}
        value={draft.display_name}
        maxLength={NAME_LENGTH}
        onChange={setName}>
        <RecentNames
          names={keptNames ?? storedNames ?? []}
          removeLabel={text('sticker_forget_name', 'Remove')}
          onSelect={setName}
          onRemove={name => void removeRecentStickerName(name).then(setKeptNames)}
        />
      </StickerField>
      <StickerField
        label={text('sticker_message', 'Greeting')}
        placeholder={text('sticker_message_hint', 'Write a few kind words')}
        value={draft.message}
        maxLength={MESSAGE_LENGTH}
        onChange={setMessage}
        button={
          own.length > 0 && (
            <CircleButtonV2
              variant="default"
              iconName="sparkling"
              iconColor={colors.primary}
              accessibilityLabel={text('sticker_random', 'Surprise me')}
              onPress={surprise}
            />
          )
        }>
        <ButtonV2
          variant="primary_text"
          size="xs"
          icon="list-check"
          isLoading={loading.status === 'loading'}
          onPress={openList}
          style={styles.list}>
          {text('full_greetings_list', 'Greeting List')}
        </ButtonV2>
      </StickerField>
      <ButtonV2 size="medium" onPress={() => onSave(draft)}>
        {text('sticker_save', 'Save')}
      </ButtonV2>
      <GreetingMessages ref={list} selectedMessage={draft.message} setMessage={setMessage} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: {gap: wp(10), paddingHorizontal: wp(16)},
  list: {alignSelf: 'flex-start'},
});
