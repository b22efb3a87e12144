/** A browser has no page for this app; what customers look for there is the leave to notify them. */
export async function openSystemSettings(): Promise<void> {
  await globalThis.Notification?.requestPermission();
}

// A browser has its own sign beside the address.
export const hasSettingsPage: boolean = false;
