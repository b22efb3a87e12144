import {SERVICE_HOSTS, STORIES_API_KEY} from '@/constants/buildSettings';
import {isRTL} from '@/device/direction';
import {messaging} from '@/device/messaging';
import {createStoryManager, type StoryManager} from '@/device/stories';
import type {Appearance, StoryLink, StoryWidgetEvent} from '@/device/stories/types';
import AnalyticService from '@/services/analytics/AnalyticService';
import {replyText} from '@/services/api/replyText';
import {isInAppDeeplink} from '@/services/links/appLink';
import {openLink} from '@/services/links/openLink';
import {wait} from '@/utils/wait';

import {extractVoteSelection, parseWidgetData, type StoryVote} from './votes';

type VoteListener = (vote: StoryVote) => void;
type Managers = {storyManager: StoryManager; appearanceManager: Appearance};

/** A message that leaves the screen must be gone before the story comes. */
const PRESENTATION_PAUSE_MS = 1000;
const ONBOARDING = {feed: '', limit: 10};

/** Full-screen stories: one at a tap, and those for a customer who has just signed in. */
class InAppStoryService {
  storyManager: StoryManager | null = null;
  appearanceManager: Appearance | null = null;
  currentUserId: string | null = null;
  onboardingAttempted = false;
  eventsSubscribed = false;
  voteListeners = new Set<VoteListener>();
  voteWidgetNameFilter: string | null = null;

  get apiKey() {
    return SERVICE_HOSTS.outside && STORIES_API_KEY.trim();
  }

  /** A link to a page of the app would open below the story. */
  async handleStoryLinkClick({data}: StoryLink) {
    if (!data?.url) {
      return;
    }
    if (data.isDeeplink || isInAppDeeplink(data.url)) {
      await this.closeStoryReader();
    }
    if (!(await openLink(data.url))) {
      console.warn('InAppStory openURL failed');
    }
  }

  async closeStoryReader() {
    try {
      await this.storyManager?.closeStoryReader();
    } catch (error) {
      console.warn('InAppStory closeStoryReader failed', error);
    }
  }

  dismissBrazeInAppMessage() {
    try {
      messaging.hideCurrentInAppMessage();
    } catch (error) {
      console.log('Braze hideCurrentInAppMessage failed', error);
    }
  }

  async prepareStoryPresentation() {
    this.dismissBrazeInAppMessage();
    await wait(PRESENTATION_PAUSE_MS);
  }

  handleStoryWidgetEvent({id, feed = '', name = '', data}: StoryWidgetEvent) {
    const widgetName = name.trim();
    if (!widgetName || (this.voteWidgetNameFilter && this.voteWidgetNameFilter !== widgetName)) {
      return;
    }
    const widgetData = parseWidgetData(data);
    const selected = extractVoteSelection(widgetData);
    const vote = {storyId: String(id ?? ''), feed, widgetName, widgetData, selected};
    AnalyticService.recordEvent('in_app_story_vote', null, {
      story_id: vote.storyId,
      feed,
      widget_name: widgetName,
      ...selected,
      widget_data: JSON.stringify(widgetData),
    });
    for (const listener of this.voteListeners) {
      try {
        listener(vote);
      } catch (error) {
        console.warn('InAppStory vote listener failed', error);
      }
    }
  }

  subscribeToStoryEvents() {
    if (this.storyManager && !this.eventsSubscribed) {
      this.storyManager.on('storyWidgetEvent', event => this.handleStoryWidgetEvent(event));
      this.storyManager.on('storyReaderWillShow', () => this.dismissBrazeInAppMessage());
      this.eventsSubscribed = true;
    }
  }

  resetManagers() {
    this.storyManager = null;
    this.appearanceManager = null;
    this.eventsSubscribed = false;
  }

  createManagers(userId: string): boolean {
    try {
      this.storyManager = createStoryManager({
        apiKey: this.apiKey,
        userId,
        language: isRTL() ? 'ar' : 'en',
        isMuted: true,
      });
      this.appearanceManager = {
        hasLike: false,
        hasLikeButton: false,
        hasDislikeButton: false,
        hasFavorites: false,
        hasShare: false,
      };
      this.storyManager.setLinkHandler(link => void this.handleStoryLinkClick(link));
      this.subscribeToStoryEvents();
      return true;
    } catch (error) {
      console.warn('InAppStory init failed', error);
      this.resetManagers();
      return false;
    }
  }

  ensureInitialized(userId?: string): boolean {
    if (!this.apiKey) {
      return false;
    }
    const isReady = this.storyManager && this.appearanceManager;
    return Boolean(isReady) || this.createManagers(userId || this.currentUserId || '');
  }

  getReadyManagers(): Managers | null {
    this.ensureInitialized(this.currentUserId ?? '');
    const {storyManager, appearanceManager} = this;
    return storyManager && appearanceManager ? {storyManager, appearanceManager} : null;
  }

  /** Gives the function that removes the listener. */
  onStoryVote(listener: VoteListener): () => void {
    this.voteListeners.add(listener);
    return () => void this.voteListeners.delete(listener);
  }

  setVoteWidgetNameFilter(name?: string | null) {
    this.voteWidgetNameFilter = name?.trim() || null;
  }

  init() {
    this.ensureInitialized();
  }

  setUserId(id: string) {
    if (id) {
      this.currentUserId = id;
      this.ensureInitialized(id);
      this.storyManager?.setUserId(id);
    }
  }

  /** The next customer gets the onboarding stories again. */
  clearUserId() {
    this.currentUserId = null;
    this.onboardingAttempted = false;
    this.storyManager?.setUserId('');
  }

  async showStory(id: string) {
    const managers = this.getReadyManagers();
    if (!managers) {
      return;
    }
    await this.prepareStoryPresentation();
    try {
      await managers.storyManager.showStory(id, managers.appearanceManager);
    } catch (error) {
      console.warn('InAppStory showStory failed', replyText(error, ''));
    }
  }

  async showOnboardingStories() {
    if (!this.currentUserId || this.onboardingAttempted) {
      return;
    }
    const managers = this.getReadyManagers();
    if (!managers) {
      return;
    }
    this.onboardingAttempted = true;
    await this.prepareStoryPresentation();
    try {
      await managers.storyManager.showOnboardingStories(managers.appearanceManager, ONBOARDING);
    } catch (error) {
      console.warn('InAppStory showOnboardingStories failed', replyText(error, ''));
    }
  }
}

export default new InAppStoryService();
