import {LoadFailure} from '@/components/LoadStates';
import {useGoBack} from '@/hooks/useGoBack';
import type {AssistantSession} from '@/records/assistant';
import {selectCartBadge} from '@/store/cart/selectors';
import {useAppSelector} from '@/store/hooks';

import {MovaroAIAnimationProvider} from './animation/MovaroAIAnimationProvider';
import {useOpenInAssistant} from './cards/kit/useOpenInAssistant';
import {MovaroAIFareModalProvider} from './cards/MovaroAIFareModalProvider';
import {MovaroAIFlyingAIInput} from './dock/MovaroAIFlyingAIInput';
import {VoiceChatButton} from './dock/VoiceChatButton';
import {MovaroAIHeader} from './head/MovaroAIHeader';
import {RatingsContext, useRatings} from './list/AnswerActions';
import {ChatHistory} from './list/ChatHistory';
import {FailedAnswer} from './list/FailedAnswer';
import {ReadAnswers} from './list/ReadAnswers';
import {AssistantFrame} from './look/AssistantFrame';
import {IdleScene} from './look/IdleScene';
import {useMovaroAIAnimations} from './look/useMovaroAIAnimations';
import {MovaroAIProgressToasts} from './progress/MovaroAIProgressToasts';
import {MovaroAISuggestions} from './suggestions/MovaroAISuggestions';
import {useAssistantChat} from './useAssistantChat';
import {ToolNote} from './voice/call/ToolNote';
import {WakeWordSign} from './voice/dictation/WakeWordSign';
import {WaveformProvider} from './voice/WaveformProvider';

/** The chat with the assistant. Whatever its answers lead to opens over it. */
export default function MovaroAI() {
  return (
    <WaveformProvider>
      <MovaroAIAnimationProvider>
        <MovaroAIFareModalProvider>
          <MovaroAIContent />
        </MovaroAIFareModalProvider>
      </MovaroAIAnimationProvider>
    </WaveformProvider>
  );
}

/** Those for a first visit come first; they may be among the others as well. */
function suggestionsOf({
  is_first_launch,
  first_launch_suggessions,
  quick_messages,
}: AssistantSession) {
  const first = is_first_launch ? first_launch_suggessions : [];
  const others = quick_messages.filter(({id}) => !id || !first.some(one => one.id === id));
  return [...first, ...others].map((card, index) => ({
    ...card,
    key: card.id || `suggestion-${index}`,
  }));
}

function MovaroAIContent() {
  const goBack = useGoBack();
  const open = useOpenInAssistant();
  const chat = useAssistantChat();
  const {rows, audio, dictation, session, talk} = chat;
  const [tool] = talk.activeToolCalls;
  const onToggleConversationMode =
    talk.isOffered && !chat.isFinished ? () => talk.toggle() : undefined;
  const motion = useMovaroAIAnimations(rows);
  const cartItemsCount = useAppSelector(selectCartBadge);
  const ratings = useRatings(session?.session_id);
  // A spoken question that has failed leaves no row, but can be asked again.
  const isEmpty = rows.length === 0 && !chat.hasFailed;
  return (
    <AssistantFrame
      header={
        <MovaroAIHeader
          onClose={goBack}
          onLogoLongPress={chat.handleLogoLongPress}
          cartItemsCount={cartItemsCount}
          onBasketPress={() => open('Common', 'Basket')}
          isConversationModeActive={talk.isActive}
          onToggleConversationMode={onToggleConversationMode}
          onClearHistory={chat.handleStartNewChat}
          isAudioPlaybackEnabled={chat.isAudible}
          onToggleAudioPlayback={chat.toggleSound}
          isPlaying={audio.isPlaying}
          onStopPlaying={audio.stopPlayback}
        />
      }
      footer={
        talk.isActive ? (
          <VoiceChatButton
            isConnected={talk.connected}
            isMuted={talk.muted}
            hasFailed={talk.error !== null}
            onStop={talk.stop}
            onToggleMute={() => void talk.toggleMute()}
            onInterrupt={talk.interrupt}
            onRetry={() => void talk.connect()}
          />
        ) : (
          <>
            {isEmpty && session && !chat.image && (
              <MovaroAISuggestions
                suggestionCards={suggestionsOf(session)}
                selectedSuggestionId={chat.selectedSuggestionId}
                onSuggestionPress={chat.handleSuggestionPress}
              />
            )}
            {dictation.awaitedName && <WakeWordSign name={dictation.awaitedName} />}
            <MovaroAIProgressToasts />
            <MovaroAIFlyingAIInput
              onToggleConversationMode={onToggleConversationMode}
              value={chat.draft}
              onChangeText={chat.setDraft}
              onSubmit={chat.handleSubmit}
              hasSuggestion={chat.selectedSuggestionId !== null}
              isBusy={chat.canStop}
              onStop={chat.handleResponseCancel}
              recorder={{
                isReady: !chat.isBusy,
                startRecording: audio.startRecording,
                stopRecording: audio.stopRecording,
                sendAudioMessage: chat.sendVoiceMessage,
                frequencies: audio.frequencies,
                isRecording: audio.isRecording,
                onMicPress: dictation.handleVoiceToTextPress,
              }}
              isListening={dictation.isListening}
              isFinished={chat.isFinished}
              isClearingChat={chat.isClearingChat}
              onStartNewChat={chat.handleStartNewChat}
              image={chat.image}
              onImageChange={chat.setImage}
            />
          </>
        )
      }>
      {covered =>
        isEmpty && chat.status === 'failed' ? (
          <LoadFailure message="" onRetry={chat.retry} />
        ) : isEmpty ? (
          <IdleScene
            covered={covered}
            motion={motion}
            hints={session?.floating_hints}
            isStarting={chat.status === 'loading'}
          />
        ) : (
          <RatingsContext value={ratings}>
            <ReadAnswers rows={rows} isSpoken={talk.isActive || audio.isPlaying} />
            <ChatHistory
              rows={rows}
              covered={covered}
              isConversationModeActive={talk.isActive}
              onStartNewChat={chat.isFinished ? undefined : chat.handleStartNewChat}
              firstMessageScale={motion.firstMessageScale}
              footer={
                tool ? (
                  <ToolNote {...tool} />
                ) : (
                  chat.hasFailed && <FailedAnswer onRetry={chat.sendAgain} />
                )
              }
            />
          </RatingsContext>
        )
      }
    </AssistantFrame>
  );
}
