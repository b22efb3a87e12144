/** Names the tab that the app runs in, also after it was loaded anew. A phone has one app. */
export const thisTab = 'app';
