export type BackRequest = {
  /**
   * Answers the system's back request while active; whoever became active last answers alone, and
   * the screen below stays.
   */
  useBackRequest: (isActive: boolean, onBack: () => void) => void;
  /**
   * Goes back one screen when nobody else answers; false leaves the app. Phones ask the navigation
   * themselves, a browser does not.
   */
  useBackButton: (goBack: () => boolean) => void;
};
