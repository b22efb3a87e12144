/** An Android 13 phone as the app's adapters meet it: the packages for permissions, position and notices. */

type Permission = 'location' | 'notices';

const granted = new Set<Permission>();

/** The system's dialogs that are open; the phone can answer only one at a time. */
export const openQuestions: {permission: Permission; allow: () => void}[] = [];

const look = (permission: Permission, unasked: string) => async () => ({
  granted: granted.has(permission),
  canAskAgain: true,
  status: granted.has(permission) ? 'granted' : unasked,
});

const ask = (permission: Permission) => async () => {
  await new Promise<void>(allow => openQuestions.push({permission, allow}));
  openQuestions.shift();
  granted.add(permission);
  return look(permission, 'denied')();
};

export const location = {
  Accuracy: {Balanced: 3, High: 4},
  getForegroundPermissionsAsync: look('location', 'undetermined'),
  requestForegroundPermissionsAsync: ask('location'),
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: async () => ({coords: {latitude: 25.2856, longitude: 51.531}}),
};

const listen = () => ({remove: () => {}});

export const notifications = {
  AndroidImportance: {HIGH: 6},
  // Before its first question Android 13 reports notices as denied.
  getPermissionsAsync: look('notices', 'denied'),
  requestPermissionsAsync: ask('notices'),
  getDevicePushTokenAsync: async () => ({data: 'phone-token'}),
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse: () => {},
  setNotificationHandler: () => {},
  setNotificationChannelAsync: async (_: string, channel: unknown) => channel,
  addPushTokenListener: listen,
  addNotificationReceivedListener: listen,
  addNotificationResponseReceivedListener: listen,
};
