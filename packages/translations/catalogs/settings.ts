import { catalog } from '../catalog'

// The switches of the settings screen, which are shown in English in both languages.
export const settings = catalog({
  notificationSettings: ['Notifications', ''],
  receivePushNotifications: ['Receive Push Notifications', ''],
  pushPreferencesNotSaved: ['There was an error updating your preferences', ''],
  communityNotifications: ['Community Notifications', ''],
  communityLikes: ['Likes on my posts and comments', ''],
  communityComments: ['Comments on my post', ''],
  communityActivity: ['Weekly update on new activity', ''],
  communityPeerGroupPosts: ['New posts in my peer group', ''],
  actionListNotifications: ['Action List Notifications', ''],
  actionListReminders: ['Reminders to complete my action list', ''],
  settingNotSaved: ['Failed to save preference changes', ''],
  settingsNotLoaded: ['These settings could not be loaded.', 'No se pudieron cargar estas opciones.'],

  zeltoMeter: ['Zelto Meter', ''],
  noSerialNumber: ['N/A', ''],
  forgetDevice: ['Forget Device', ''],

  // The developers' screen.
  testCoachChat: ['Coach Chat', ''],
  testWeeklySummary: ['Weekly Summary', ''],
  testGlucoseReminders: ['Glucose Reminders', ''],
  testCommunityLike: ['Community Like Notification', ''],
  testCommunityComment: ['Community Comment Notification', ''],
})
