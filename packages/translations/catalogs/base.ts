import { catalog } from '../catalog'

export const base = catalog({
  today: ['Today', 'Hoy'],
  history: ['History', 'Historia'],
  coaching: ['Coaching', 'Consejos'],
  messaging: ['Messaging', 'Mensajes'],
  community: ['Community', 'Comunidad'],
  discover: ['Discover', 'Descubrir'],
  more: ['More', 'Más'],
  settings: ['Settings', 'Configuración'],
  yesterday: ['Yesterday', 'Ayer'],

  ok: ['OK', 'Aceptar'],
  save: ['Save', 'Guardar'],
  done: ['Done', 'Listo'],
  confirm: ['Confirm', 'Confirmar'],
  gotIt: ['Got it!', '¡Entendido!'],
  close: ['Close', 'Cerrar'],
  'modal.dismiss': ['Close', 'Cerrar'],
  dismiss: ['Dismiss', 'Cerrar'],
  delete: ['Delete', 'Eliminar'],
  enable: ['Enable', 'Activar'],
  notNow: ['Not now', 'Ahora no'],
  tryAgain: ['Try Again', 'Intentar de nuevo'],
  help: ['Help', 'Ayuda'],
  learnMore: ['Learn More', 'Más información'],
  previous: ['Previous', 'Anterior'],
  optional: ['Optional', 'Opcional'],
  loading: ['Loading...', 'Cargando...'],
  progress: ['Progress', 'Progreso'],
  emptyString: [' ', ' '],
  showPassword: ['Show password', 'Mostrar contraseña'],
  hidePassword: ['Hide password', 'Ocultar contraseña'],
  requirementMet: ['Met', 'Cumplido'],
  requirementNotMet: ['Not met', 'No cumplido'],
  accessibilityButtonLabel: ['{label} button', 'Botón de {label}'],
  accessibilityInputLabel: ['{label} input', 'Campo de {label}'],

  avatarLabel: ['Avatar for {username}', 'Foto de {username}'],

  apiError: [
    'Sorry, an unexpected error occurred. Please try again later.',
    'Lo sentimos, ocurrió un error inesperado. Inténtelo de nuevo más tarde.',
  ],
  somethingWentWrong: ['Something went wrong', 'Algo salió mal'],
  sorrySomethingWentWrong: ['Sorry. Something went wrong.', 'Lo sentimos. Algo salió mal.'],
  contactSupportHeader: ["Sorry you're having trouble", 'Lamentamos que tenga dificultades'],
  // A link in `questionsLabwork`. The Spanish one shows the mail address.
  supportTeam: ['support team', ''],

  pushNotificationsHeader: ['Enable Push \nNotifications', 'Active las \nnotificaciones'],
  pushNotificationsCoach: [
    'Get notified about new messages from your health coach',
    'Reciba un aviso cuando su coach de salud le escriba',
  ],
  pushNotificationsStats: [
    'Stay on top of tracking your health stats',
    'Lleve al día el registro de sus datos de salud',
  ],
  pushNotificationsInstructions: [
    'You can turn off notifications at any time by going to {SETTINGS} under the {MORE} menu.',
    'Puede desactivar las notificaciones en cualquier momento en {SETTINGS}, dentro del menú {MORE}.',
  ],

  chatSLABannerDescription: [
    'Tech issues? Supply questions?',
    '¿Problemas técnicos? ¿Preguntas sobre suministros?',
  ],
  chatSLABannerLink: ['Contact support', 'Comuníquese con Soporte'],
  inChatAssistantHeader: [
    'Your coach will get back to you soon. In the meantime, these resources might help.',
    '',
  ],
  inChatAssistantViewAll: ['View all results', ''],
  inChatAssistantFeedbackPrompt: ['Did this answer your question?', ''],
  wasThisHelpful: ['Was this helpful?', ''],
})
