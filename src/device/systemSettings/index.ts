import {Linking} from 'react-native';

/** The phone's own page about this app, with its permissions. */
export const openSystemSettings = (): Promise<void> => Linking.openSettings().catch(() => {});

/** Whether a refused permission can be given there. */
export const hasSettingsPage: boolean = true;
