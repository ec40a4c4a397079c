/*
 * Supplies the English and Spanish labels of the notification choices and of the meter, with
 * messages for preferences that fail to load or save. The texts have no placeholders, so nothing
 * has to be passed in to show them.
 */
import { catalog } from '../catalog'

/**
 * A failed save has two messages, pushPreferencesNotSaved and settingNotSaved, and a failed load
 * has settingsNotLoaded; each is worded on its own, so editing one leaves the others unchanged.
 * "Ninguno" is masculine to agree with "número".
 */
export const settings = catalog({
  notificationSettings: ['Notifications', 'Notificaciones'],
  receivePushNotifications: ['Receive Push Notifications', 'Recibir notificaciones'],
  pushPreferencesNotSaved: [
    'There was an error updating your preferences',
    'No se pudieron guardar sus preferencias',
  ],
  communityNotifications: ['Community Notifications', 'Notificaciones de la comunidad'],
  communityLikes: ['Likes on my posts and comments', '“Me gusta” en mis publicaciones y comentarios'],
  communityComments: ['Comments on my post', 'Comentarios en mis publicaciones'],
  communityActivity: ['Weekly update on new activity', 'Novedades de la semana'],
  communityPeerGroupPosts: ['New posts in my peer group', 'Publicaciones nuevas en mi grupo'],
  actionListNotifications: ['Action List Notifications', 'Notificaciones de sus acciones'],
  actionListReminders: [
    'Reminders to complete my action list',
    'Recordatorios para completar mi lista de acciones',
  ],
  settingNotSaved: ['Failed to save preference changes', 'No se pudo guardar el cambio'],
  settingsNotLoaded: ['These settings could not be loaded.', 'No se pudieron cargar estas opciones.'],

  zeltoMeter: ['Zelto Meter', 'Medidor Zelto'],
  noSerialNumber: ['N/A', 'Ninguno'],
  forgetDevice: ['Forget Device', 'Olvidar dispositivo'],

  // The developers' screen. The labels of its buttons exist only in English.
  testCoachChat: ['Coach Chat', ''],
  testWeeklySummary: ['Weekly Summary', ''],
  testGlucoseReminders: ['Glucose Reminders', ''],
  testCommunityLike: ['Community Like Notification', ''],
  testCommunityComment: ['Community Comment Notification', ''],
})
