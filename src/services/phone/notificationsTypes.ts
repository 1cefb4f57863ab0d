export interface NotificationResponse {
  id: string;
  data: Record<string, unknown>;
}

export interface NotificationTray {
  /** Notifications that arrive while the app runs show, sound and set the badge. */
  showWhileRunning(): void;
  /** Removes the app's delivered notifications, and their number at its icon. */
  clear(): Promise<void>;
  /** The notification that the user tapped last. */
  lastResponse(): Promise<NotificationResponse | null>;
  /** The user tapped a notification while the app was there. */
  onResponse(listener: (response: NotificationResponse) => void): void;
  onReceived(listener: () => void): void;
  /** Never asks the user. */
  isAllowed(): Promise<boolean>;
  /** Leads to where the user allows notifications, or forbids them. */
  openSettings(): Promise<void>;
}
