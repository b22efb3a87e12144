import {useEffect, useEffectEvent, useRef} from 'react';

import {type AssistantHistoryItem, assistantHistoryItem} from '@/records/assistant';
import {isRecord} from '@/records/shape';
import {openLink} from '@/services/links/openLink';
import {reportError} from '@/services/reportError';
import {setAiAssistantUsed} from '@/store/flights/flightsSlice';
import {useAppDispatch} from '@/store/hooks';
import {setAiFlowActive} from '@/store/movaroAI/movaroAISlice';

import {recordCommand} from './commandEvents';
import {claimAction} from './executedActions';
import type {Shown} from './findProducts';
import {norm} from './looseProduct';
import {useAddCommand} from './useAddCommand';
import {useCartCommands} from './useCartCommands';
import {useOpenTarget} from './useOpenTarget';
import {useOwnPages} from './useOwnPages';

type Conversation = {
  session_id?: string;
  /** All of it, as the socket brings it. */
  history: readonly AssistantHistoryItem[];
  /** What was shown outside it, in a conversation by voice. */
  spoken?: readonly Shown[];
  /** A command is about to open a page. */
  onOpenPage?: () => void;
};
const NOTHING: readonly Shown[] = [];

/**
 * Does what the assistant decides to do: each command once, in their order, whatever the socket
 * repeats. The history's own are run by themselves; `runAction` takes those of a voice conversation.
 */
export function useMovaroAIActions(conversation: Conversation) {
  const {session_id = '', history, spoken = NOTHING, onOpenPage} = conversation;
  const dispatch = useAppDispatch();
  const latest = useRef<readonly Shown[]>(history);
  const ownPages = useOwnPages();
  const addToCart = useAddCommand(() => latest.current, {
    ...ownPages,
    noteOpened() {
      ownPages.noteOpened();
      onOpenPage?.();
    },
  });
  const cartCommands = useCartCommands();
  const openTarget = useOpenTarget();
  const queue = useRef(Promise.resolve());
  const seen = useRef(new Set<string>());

  function open(data: unknown) {
    if (!isRecord(data) || !data.navigation) {
      console.warn('navigation action: No navigation screen name provided in data');
      return;
    }
    if (!ownPages.mayOpen()) {
      return;
    }
    const link = norm(data.url ?? data.link ?? data.deep_link);
    if (link) {
      recordCommand('movaro_ai_deep_link_opened', {URL: link, Source: 'ai_action'});
      onOpenPage?.();
      void openLink(link);
      return;
    }
    const params = isRecord(data.params) ? data.params : {};
    if (params.show_rating === true) {
      recordCommand('movaro_ai_rating_opened', {Source: 'ai_action'});
    } else {
      recordCommand('movaro_ai_navigation', {
        Navigator: data.navigation,
        Target_Screen: data.screen || data.navigation,
        Source: 'ai_action',
      });
      if (params.ai_assistant_used) {
        dispatch(setAiAssistantUsed(true));
      }
      dispatch(setAiFlowActive(true));
      onOpenPage?.();
    }
    openTarget(data);
    ownPages.noteOpened();
  }

  const HANDLERS: Partial<Record<string, (data: unknown) => unknown>> = {
    add_to_cart: addToCart,
    ...cartCommands,
    navigation: open,
  };

  function enqueue(id: string, {action = '', data}: AssistantHistoryItem) {
    const key = `${session_id} ${id}`;
    if (seen.current.has(key)) {
      return;
    }
    seen.current.add(key);
    queue.current = queue.current
      .then(async () => {
        if (await claimAction(session_id, id)) {
          await HANDLERS[action]?.(data);
        }
      })
      .catch((error: unknown) => reportError(`The assistant's command ${action}`, error));
  }

  useEffect(() => {
    latest.current = [...history, ...spoken];
  }, [history, spoken]);

  const takeHistory = useEffectEvent(() => {
    history.forEach((entry, index) => {
      if (entry.type === 'action') {
        enqueue(entry.id || entry.call_id || `entry ${index}`, entry);
      }
    });
  });
  useEffect(() => takeHistory(), [history]);

  const runAction = (given: unknown) => {
    const entry = assistantHistoryItem.read(given);
    if (entry) {
      enqueue(entry.id || entry.call_id || `call ${seen.current.size}`, entry);
    }
  };
  return {runAction};
}
