import { catalog } from '../catalog'

export const menu = catalog({
  profileTitle: ['My Profile', 'Mi perfil'],
  devicesAndSettings: ['Devices & Settings', 'Dispositivos y configuración'],
  weeklySummary: ['Weekly Summary', 'Resumen semanal'],
  carePlanTitle: ['My Care Plan', 'Mi plan de atención'],
  hrLoveTitle: ['❤ Your HR Department', '❤ Recursos Humanos'],
  learn: ['Learn', 'Aprender'],
  zelto_research: ['Research', 'Investigación'],
  skills: ['Skills', 'Habilidades'],
  skillsIntroduction: [
    'Build your ZeltoLife skills to maintain or level up your progress.',
    'Desarrolle sus habilidades ZeltoLife para mantener su progreso o llevarlo más lejos.',
  ],
  resourceCenter: ['Resource Center', 'Centro de recursos'],
  foodGuide: ['Food Guide', 'Guía de alimentos'],
  zeltoCheatSheet: ['Zelto Cheat Sheet', 'Guía rápida de Zelto'],
  support: ['Support', 'Soporte'],
  supportCenter: ['Support Center', 'Centro de soporte'],
  requestSupplies: ['Request Supplies', 'Solicitar suministros'],
  mySupplyShipments: ['My Supply Shipments', 'Mis envíos de suministros'],
  coachChangeTitle: ['Request Coach Change', 'Solicitar un cambio de coach'],
  feedback: ['Feedback', 'Comentarios'],
  test: ['Test', 'Pruebas'],
  testNotificationsButton: ['Test Push Notifications', 'Probar las notificaciones push'],
  testSyncTitle: ['Test Zelto Meter', 'Probar el medidor Zelto'],
  shop: ['Shop', 'Tienda'],
  zeltoStore: ['Zelto Store', 'Tienda de Zelto'],
  privacy_policy_external: ['Privacy Policy', 'Política de Privacidad'],

  pushNotificationSettingsDescription: [
    'The above setting controls all notifications from the Zelto app, including:\n\n• Messages from your coach\n• Glucose logging reminders, if applicable\n• Community notifications',
    'La opción de arriba controla todas las notificaciones de la aplicación de Zelto, entre ellas:\n\n• Mensajes de su coach\n• Recordatorios para registrar la glucosa, si corresponde\n• Notificaciones de la comunidad',
  ],
  pushNotificationSettingsWarning: [
    'Opting out of notifications in your phone settings or in the Zelto app will prevent you from receiving important safety-related messages and is not recommended.',
    'Si desactiva las notificaciones en la configuración de su teléfono o en la aplicación de Zelto, no recibirá mensajes importantes relacionados con su seguridad. No le recomendamos desactivarlas.',
  ],
})
