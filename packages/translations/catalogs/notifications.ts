import { catalog } from '../catalog'

// What to do about notifications that are turned off. Shown in English in both languages.
export const notifications = catalog({
  enableNotificationsTitle: ['How to enable notifications', ''],
  enableNotifications: [
    'Open {system} Settings, navigate to Notifications > Zelto, and tap Allow Notifications.',
    '',
  ],
  openSystemSettings: ['Open {system} Settings', ''],
  notificationsOnPhonesOnly: ['Notifications only arrive in the Zelto app on your phone.', ''],

  notificationsDisabledTitle: ['Push Notifications are Disabled', ''],
  notificationsDisabled: ['You can re-enable push notifications at any time under More > Settings.', ''],
  openSettings: ['Open Settings', ''],

  // What Android's settings call them.
  notificationChannel: ['Messages and reminders', 'Mensajes y recordatorios'],

  unknownError: ['Unknown Error', ''],
})
