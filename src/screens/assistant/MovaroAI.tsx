import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomTextInput} from '@/components/CustomTextInput';
import {BarButton} from '@/components/headers/BarButton';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {colors} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {MovaroAIAnimationProvider} from './animation/MovaroAIAnimationProvider';
import {MessageBubble} from './list/MessageBubble';
import {useAssistantChat} from './useAssistantChat';
import {WaveformProvider} from './voice/WaveformProvider';

/** The chat with the assistant. Whatever its answers lead to opens over it. */
export default function MovaroAI() {
  return (
    <WaveformProvider>
      <MovaroAIAnimationProvider>
        <MovaroAIContent />
      </MovaroAIAnimationProvider>
    </WaveformProvider>
  );
}

function MovaroAIContent() {
  const text = useText();
  const goBack = useGoBack();
  const insets = useSafeAreaInsets();
  const chat = useAssistantChat();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <TopNavbarV3
        disableCurve
        disableShadow
        title={text('movaroAI_title', 'Movaro AI')}
        left={<BarButton iconName="close-line" label={text('close')} onPress={goBack} />}
        right={
          <BarButton
            iconName="edit-line"
            label={text('movaroAI_start_new_chat', 'Start New Chat')}
            onPress={chat.handleStartNewChat}
          />
        }
      />
      {chat.status === 'failed' && chat.rows.length === 0 ? (
        <LoadFailure message="" onRetry={chat.retry} />
      ) : (
        <List
          followsEnd
          recycle={false}
          data={chat.rows}
          keyExtractor={({_internalId, id}, index) => String(_internalId ?? id ?? index)}
          getItemType={({role}) => role}
          estimatedItemSize={80}
          gap={hp(16)}
          contentContainerStyle={styles.rows}
          renderItem={({item}) => <MessageBubble message={item} />}
        />
      )}
      <View style={[styles.dock, {paddingBottom: insets.bottom + hp(12)}]}>
        <CustomTextInput
          multiline
          value={chat.draft}
          onChangeText={chat.setDraft}
          placeholder={text('movaroAI_placeholder', 'Ask for anything')}
          aria-label={text('movaroAI_placeholder', 'Ask for anything')}
          style={styles.input}
        />
        {chat.isWaiting ? (
          <CircleButtonV2
            variant="primary"
            iconName="stop-fill"
            accessibilityLabel={text('movaroAI_stop', 'Stop the answer')}
            onPress={chat.handleResponseCancel}
          />
        ) : (
          <CircleButtonV2
            variant="primary"
            iconName="arrow-up-line"
            disabled={chat.draft.trim() === ''}
            accessibilityLabel={text('movaroAI_send', 'Send')}
            onPress={chat.handleSubmit}
          />
        )}
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  rows: {paddingVertical: hp(16)},
  dock: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: wp(8),
    paddingTop: hp(12),
    paddingHorizontal: wp(16),
  },
  input: {
    flex: 1,
    minHeight: wp(40),
    maxHeight: hp(120),
    paddingVertical: hp(8),
    paddingHorizontal: wp(16),
    borderRadius: wp(20),
    backgroundColor: colors.white,
  },
});
