import {useEffect, useEffectEvent, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {closeKeyboard} from '@/device/keys';
import {useText} from '@/hooks/useText';
import {type AssistantHistoryItem, waitsInComposer} from '@/records/assistant';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectCartBadge} from '@/store/cart/selectors';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  setAiFlowActive,
  setConversationModeActive,
  toggleSound,
} from '@/store/movaroAI/movaroAISlice';

import {useAssistedAdds} from './commands/useAssistedAdds';
import {useMovaroAIActions} from './commands/useMovaroAIActions';
import {promptOf, type Suggestion, useComposer, type WrittenQuestion} from './dock/useComposer';
import {isQuotaConversationFinishedEvent} from './rows/messageText';
import {useConversationRows} from './rows/useConversationRows';
import {useProcessWebSocketHistory} from './rows/useProcessWebSocketHistory';
import {cancelledRows, recordCancel} from './session/cancelEvent';
import {useChatSession} from './session/useChatSession';
import {useWaiting} from './session/useWaiting';
import {useWebsocket} from './session/useWebsocket';
import {useConversationMode} from './voice/call/useConversationMode';
import {useVoiceToText} from './voice/dictation/useVoiceToText';
import {useAudio} from './voice/useAudio';

const Screen = 'MovaroAI';

type Question = WrittenQuestion | {speech: Int16Array};

/** One chat with the assistant: what it shows, and all that the customer can do in it. */
export function useAssistantChat() {
  const dispatch = useAppDispatch();
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const readState = useReadState();
  const splash = useAppSelector(state => state.splash.splashData);
  const {session, status, retry, renew, isClearingChat, hasMoved} = useChatSession();
  const composer = useComposer();
  const {draft, setDraft} = composer;
  const [isFinished, setFinished] = useState(false);
  /** The server has forgotten the conversation. */
  const [isLost, setLost] = useState(false);
  /** The next question begins another conversation. */
  const isPast = isLost || hasMoved;
  /** The question that got no answer, and what had come last by then. */
  const [failed, setFailed] = useState<{question: Question; last?: AssistantHistoryItem}>();
  const [latest, setLatest] = useState<Question>();

  const isAudible = useAppSelector(state => state.movaroAI.isSoundOn);
  const audio = useAudio({onRecordingAutoStop: speech => sayAloud(speech)});

  const socket = useWebsocket({
    websocket_url: session?.websocket_url,
    session_id: session?.session_id,
    onServerError: (_event, history) => fail(history),
    onSessionLost: () => setLost(true),
    onAudioChunk: delta => isAudible && !talk.isActive && audio.addAudioChunk(delta),
    onAudioDone: () => isAudible && !talk.isActive && audio.finishPlayback(),
    onConversationFinished(event, history) {
      waiting.end();
      if (isQuotaConversationFinishedEvent(event)) {
        setFinished(true);
        conversation.finish(history);
      } else {
        conversation.giveUp();
      }
    },
  });
  const {rows, isOver, ...conversation} = useConversationRows(socket.isAnswered);
  useAssistedAdds();
  const {runAction} = useMovaroAIActions({
    session_id: session?.session_id,
    history: socket.history,
    spoken: rows,
    onOpenPage() {
      audio.speakOn();
      talk.speakOn();
    },
  });
  const talk = useConversationMode({
    session_id: session?.session_id,
    isSoundOn: isAudible,
    onMessages: conversation.putSpokenRows,
    onActionReceived: runAction,
  });
  useProcessWebSocketHistory(socket, conversation.applyProcessedMessages);
  const waiting = useWaiting(socket.history, isOver, {
    onPause: conversation.giveUp,
    onGiveUp: () => fail(socket.history),
  });
  const isBusy = waiting.isWaiting;
  const dictation = useVoiceToText({value: draft, onChangeText: setDraft, isFinished, audio});

  function fail(history: AssistantHistoryItem[]) {
    if (waiting.isWaiting && latest) {
      waiting.end();
      conversation.giveUp();
      setFailed({question: latest, last: history.at(-1)});
    }
  }
  const failStart = useEffectEvent(() => fail([]));
  useEffect(() => {
    if (status === 'failed') {
      failStart();
    }
  }, [status]);

  // However the customer leaves: what they do next no longer began here.
  useEffect(
    () => () => {
      dispatch(setConversationModeActive(false));
      dispatch(setAiFlowActive(false));
    },
    [dispatch],
  );

  function startNewChat() {
    setFinished(false);
    setLost(false);
    setFailed(undefined);
    closeMicrophone();
    composer.clear();
    audio.stopPlayback();
    talk.stop();
    waiting.end();
    conversation.clear();
    socket.leave();
    renew();
  }

  /** Whether something can be asked now. What is asked before the connection stands goes out with it. */
  function canSend() {
    if (isBusy || isFinished) {
      return false;
    }
    beginAgain();
    return true;
  }

  function beginAgain() {
    if (isPast) {
      startNewChat();
    } else if (status === 'failed') {
      retry();
    }
  }

  function askToWait() {
    beginAgain();
    openSnackbar({
      // What is to be pressed again stands at the bottom.
      position: 'top',
      message: text('movaroAI_connecting', 'Connecting. Try again in a moment.'),
    });
  }

  /** What was said until then is dropped. */
  function closeMicrophone() {
    dictation.stopListening();
    void audio.stopRecording();
  }

  function say(question: Question) {
    setLatest(question);
    setFailed(undefined);
    waiting.begin();
    audio.expectReply();
    if ('speech' in question) {
      conversation.awaitAnswer();
      socket.sendAudioMessage(question.speech);
      return;
    }
    const {text: words, image, suggestion, isSuggested = false} = question;
    conversation.ask(words, image);
    AnalyticService.recordEvent('movaro_ai_message_sent', null, {
      Screen,
      Has_Image: image !== undefined,
      Has_Suggestion: isSuggested,
      Message_Length: words.length,
      Message_Text: words,
    });
    queueMicrotask(() => socket.sendTextMessage(words, image ?? null, suggestion));
  }

  /** Interrupts an answer: nobody wants to say it again. */
  function sayAloud(speech: Int16Array) {
    if (!isFinished) {
      beginAgain();
      say({speech});
    }
  }

  const isChosenFirst = session !== undefined && waitsInComposer(session);

  return {
    rows,
    status,
    retry,
    session,
    isClearingChat,
    isFinished,
    draft,
    setDraft: (words: string) => {
      dictation.stopListening();
      setDraft(words);
    },
    image: composer.image,
    setImage: composer.setImage,
    audio,
    dictation,
    isAudible,
    toggleSound: () => dispatch(toggleSound()),
    /** The conversation by voice. */
    talk: {
      ...talk,
      toggle() {
        if (!session || (isPast && !talk.isActive)) {
          askToWait();
          return;
        }
        closeMicrophone();
        audio.stopPlayback();
        talk.toggle();
      },
    },
    isBusy,
    /** Something is awaited or heard, and nothing is written that could go out instead. */
    canStop: isBusy || (audio.isPlaying && !composer.read()),
    selectedSuggestionId: composer.selectedSuggestionId,
    /** The latest question has no answer, and none has begun to come late. */
    hasFailed: failed !== undefined && failed.last === socket.history.at(-1),
    sendAgain: () => {
      if (!failed || !canSend()) {
        return;
      }
      if (socket.sendUnheard()) {
        setFailed(undefined);
        waiting.begin();
        conversation.awaitAgain();
      } else {
        say(failed.question);
      }
    },

    handleSubmit: () => {
      const question = composer.read();
      if (question && canSend()) {
        haptic('impactLight');
        dictation.stopListening();
        composer.clear();
        closeKeyboard();
        say(question);
      }
    },

    handleSuggestionPress: (card: Suggestion) => {
      haptic('impactLight');
      AnalyticService.recordEvent('movaro_ai_suggestion_pressed', null, {
        Screen,
        Suggestion_Title: card.title,
        Suggestion_ID: card.id ?? '',
        Flow_Type: isChosenFirst ? 1 : 0,
        Action: isChosenFirst ? 'select' : 'send',
      });
      if (isChosenFirst && !isBusy) {
        composer.choose(card);
      } else if (canSend()) {
        say({text: promptOf(card), isSuggested: true});
      }
    },

    sendVoiceMessage: sayAloud,

    handleLogoLongPress: () => {
      haptic('notificationSuccess');
      if (splash.movaro_ai_secret_joke_enabled !== false && canSend()) {
        const usual = isRTL()
          ? 'قولي نكتة عن المطورين 👨‍💻'
          : 'Tell me a secret joke about developers  👨‍💻';
        say({text: splash.movaro_ai_secret_joke_text || usual});
      }
    },

    handleResponseCancel: () => {
      const isSent = socket.sendResponseCancel();
      recordCancel({
        session_id: session?.session_id ?? '',
        flow_type: isChosenFirst ? 1 : 0,
        prompt_length_at_cancel: draft.length,
        websocket_ready: socket.isReady,
        websocket_cancel_sent: isSent,
        was_waiting_for_voice_response: waiting.isWaiting,
        websocket_history_length: socket.history.length,
        websocket_is_loading: socket.isLoading,
        is_conversation_mode: talk.isActive,
        pending_assistant_reply: rows.at(-1)?.isLoadingText === true,
        is_playing: audio.isPlaying,
        is_recording: audio.isRecording,
        is_voice_to_text_listening: dictation.isListening,
        markdown_enabled_from_splash: splash.movaro_ai_md_enabled !== false,
        cart_items_count: selectCartBadge(readState()),
        ...cancelledRows(rows),
      });
      audio.stopPlayback();
      waiting.end();
      conversation.stop();
    },

    handleStartNewChat: () => {
      if (!isClearingChat) {
        startNewChat();
      }
    },
  };
}
