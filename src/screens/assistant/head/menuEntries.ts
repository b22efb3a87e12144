/*
 * Builds the menu's list from what the screen allows and its present state. Entries are first
 * collected with their bare actions, then each action is wrapped so that it closes the menu first.
 * Nothing is remembered between renders: icons, labels and recorded actions all follow from the
 * commands passed in.
 */
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';

import type {MenuEntry} from './HeaderMenu';

/** What the screen lets its header do. */
export type MenuCommands = {
  /**
   * Zero leaves the basket out of the menu.
   */
  cartItemsCount: number;
  onBasketPress: () => void;
  isConversationModeActive: boolean;
  /** Without it the customer cannot talk with the assistant. */
  onToggleConversationMode?: () => void;
  onClearHistory: () => void;
  isAudioPlaybackEnabled: boolean;
  onToggleAudioPlayback: () => void;
  isPlaying: boolean;
  onStopPlaying: () => void;
};

const record = (event: string, action: string, position: number) =>
  AnalyticService.recordEvent(event, null, {
    Screen: 'MovaroAI',
    Source: 'menu',
    Action: action,
    Option_Position: position,
  });

/** The entries of the header's menu. Each closes the menu before it does anything. */
export function useMenuEntries(commands: MenuCommands, closeMenu: () => void): MenuEntry[] {
  const text = useText();
  const {
    cartItemsCount,
    onBasketPress,
    isConversationModeActive: isTalking,
    onToggleConversationMode,
    onClearHistory,
    isAudioPlaybackEnabled: isAudible,
    onToggleAudioPlayback,
    isPlaying,
    onStopPlaying,
  } = commands;

  // Filled anew on each render, in the order in which the menu shows it.
  const entries: MenuEntry[] = [];
  if (cartItemsCount > 0) {
    entries.push({
      icon: 'shopping-bag-line',
      label: `${text('basket', 'Basket')} (${cartItemsCount})`,
      leadsOn: true,
      onPress: onBasketPress,
    });
  }
  entries.push({
    icon: isAudible ? 'volume-up-line' : 'volume-mute-line',
    label: isAudible
      ? text('assistant_mute', 'Turn spoken replies off')
      : text('assistant_unmute', 'Turn spoken replies on'),
    onPress: () => {
      // `isAudible` is the state before the press: true means that this press mutes.
      record('movaro_ai_sound_toggled', isAudible ? 'mute' : 'unmute', 2);
      onToggleAudioPlayback();
      // Muting also ends the reply being spoken. Turning the sound on has nothing to stop.
      if (isAudible && isPlaying) {
        onStopPlaying();
      }
    },
  });
  // A missing handler leaves out the whole entry instead of showing one that does nothing.
  if (onToggleConversationMode) {
    entries.push({
      icon: isTalking ? 'stop-line' : 'voice-line',
      label: isTalking
        ? text('movaroAI_stop_conversation', 'Stop Conversation Mode')
        : text('movaroAI_start_conversation', 'Start Conversation Mode'),
      onPress: () => {
        record('movaro_ai_conversation_mode_toggled', isTalking ? 'stop' : 'start', 3);
        // The microphone's question comes up only once the menu has gone.
        setTimeout(onToggleConversationMode);
      },
    });
  }
  entries.push({
    icon: 'restart-line',
    label: text('movaroAI_start_new_chat', 'Start New Chat'),
    onPress: onClearHistory,
  });
  // The new `onPress` stands after the spread, so it replaces the entry's own, which it still
  // calls. An entry pushed above therefore needs no closing of its own.
  return entries.map(entry => ({
    ...entry,
    onPress: () => {
      closeMenu();
      entry.onPress();
    },
  }));
}
