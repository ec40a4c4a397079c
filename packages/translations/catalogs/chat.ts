/*
 * Supplies the wording for chatting with a coach: loading and reading messages, writing and
 * resending them, attaching photos and seeing who is on the care team. A second group serves the
 * quick answers and the troubleshooting sessions with a virtual assistant, from choosing a topic
 * to typing an answer and rating with a thumb. Failures have their own sentences for each
 * operation, so a history that did not load, a message that was not sent and a session that did
 * not start can be told apart. Some entries are fragments or have slots in braces, and these make
 * sense only once joined or filled.
 */
import { catalog } from '../catalog'

/**
 * `moreSupportTopics` and `visitSupportCenter` form one sentence: the first ends in a comma and a
 * space that must stay, and the Spanish second half starts in lower case because it continues the
 * first, giving "Para ver más temas, visite el Centro de soporte". In `chatWrittenEarlier` and
 * `chatPhotoFromEarlier`, `{time}` is a length of time, not a clock time, and needs wording in the
 * same language: "2 hours" gives "(Written 2 hours earlier)", "2 horas" gives "(Escrito 2 horas
 * antes)". `chatUrgencyLabel` repeats the text of `chatUrgency` and adds the button, so a change
 * to one belongs in both. `messageAnyCoachPlaceholder` needs no `{name}`.
 */
export const chat = catalog({
  chatNotLoaded: [
    'We were unable to load your chat history',
    'No pudimos cargar el historial de sus mensajes',
  ],
  chatMessagesNotRead: ['Failed to mark messages as read', 'No se pudieron marcar los mensajes como leídos'],
  carePlanNotLoaded: [
    'There was an issue retrieving your Care Plan',
    'Hubo un problema al obtener su plan de atención',
  ],

  messagesTab: ['Messages', 'Mensajes'],
  unreadMessages: ['Unread messages', 'Mensajes sin leer'],
  quickAnswers: ['Quick Answers', 'Respuestas rápidas'],

  chatLoadOlder: ['Load Older', 'Cargar anteriores'],
  chatLoadNewer: ['Load Newer', 'Cargar más recientes'],
  chatNewMessage: ['New message: {text}', 'Mensaje nuevo: {text}'],
  /** Screen readers say it before what the person has written. */
  chatOwnMessage: ['You', 'Usted'],
  chatPhoto: ['Photo', 'Foto'],
  chatAssistantName: ['Zelto Assistant ·', 'Asistente de Zelto ·'],
  chatUrgency: ['For urgent medical issues, call 911', 'En una emergencia médica, llame al 911'],
  /** For screen readers: a press doesn't call anybody. */
  chatUrgencyLabel: [
    'For urgent medical issues, call 911, close button',
    'En una emergencia médica, llame al 911, botón de cerrar',
  ],

  chatMessageNotSent: [
    'We could not send your message at this time',
    'No pudimos enviar su mensaje en este momento',
  ],
  chatMessageFailed: ["We couldn't send this message", 'No pudimos enviar este mensaje'],
  /** At the end of a text that is sent late, for the care team. `hideArrivedMessages.ts` knows these words, too. */
  chatWrittenEarlier: ['(Written {time} earlier)', '(Escrito {time} antes)'],
  chatPhotoFromEarlier: ['(This photo is from {time} earlier)', '(Esta foto es de {time} antes)'],
  chatResend: ['Resend', 'Enviar de nuevo'],
  chatResendOrDelete: ['Resend or delete', 'Enviar de nuevo o eliminar'],

  messageCoachPlaceholder: ['Message {name}...', 'Mensaje para {name}...'],
  messageAnyCoachPlaceholder: ['Message your coach...', 'Mensaje para su coach...'],
  messageApplicantPlaceholder: ['Send a message', 'Envíe un mensaje'],
  selectOptionAbove: [
    'Select an option above to continue',
    'Para continuar, seleccione una de las opciones de arriba',
  ],
  sendMessage: ['Send', 'Enviar'],
  addPhoto: ['Add a photo', 'Agregar una foto'],
  hideKeyboard: ['Hide the keyboard', 'Ocultar el teclado'],

  coachRole: ['Current Coach', ''],
  enrollmentAdvisorRole: ['Enrollment Advisor', ''],
  seeCareTeam: ['See care team', ''],
  aboutCareTeam: ['About your care team', 'Acerca de su equipo de atención'],

  imagePickerTitle: ['Select a Photo', ''],
  imagePickerTakePhoto: ['Take Photo...', ''],
  imagePickerChoosePhoto: ['Choose from Library...', ''],
  imagePickerPermissionMissing: ['Missing Permission', ''],
  imagePickerPermissionMissingDescription: [
    'Please go to your device settings and turn on permission for Zelto to access your camera and photo library.',
    '',
  ],
  imagePickerCameraUnavailable: ['Camera unavailable', ''],
  imagePickerCameraPermission: ['Zelto Rovivi Camera Permission', ''],
  imagePickerCameraReason: [
    'Zelto accesses the camera to enable you to send photos to your health coach and to the community.',
    '',
  ],
  imagePickerCameraError: ['Error attempting to open camera', ''],
  imagePickerLibraryUnavailable: ['Photo library unavailable', ''],
  imagePickerLibraryPermission: ['Zelto Rovivi Photo Library Permission', ''],
  imagePickerLibraryReason: [
    'Zelto accesses the photo library to enable you to send photos to your health coach and to the community.',
    '',
  ],
  imagePickerLibraryError: ['Error accessing photo library', ''],
  imagePickerError: ['Error', ''],

  quickAnswersIntroduction: [
    'Try our interactive virtual coach to get answers to common questions on the Zelto Treatment',
    'Pruebe nuestro coach virtual interactivo para obtener respuestas a preguntas frecuentes sobre el tratamiento de Zelto',
  ],
  viewPastSessions: ['View past sessions', 'Ver conversaciones anteriores'],
  commonSupportTopics: ['Common Support Topics', 'Temas de soporte frecuentes'],
  supportLabs: ['Lab Orders & Status', 'Órdenes de laboratorio y su estado'],
  supportBilling: ['Insurance Coverage & Billing', 'Cobertura del seguro y facturación'],
  supportApp: ['App & Web Support', 'Soporte para la aplicación y el sitio web'],
  supportSupplies: ['Supplies & Shipping', 'Suministros y envíos'],
  moreSupportTopics: ['For more topics, ', 'Para ver más temas, '],
  visitSupportCenter: ['Visit the Support Center', 'visite el Centro de soporte'],

  structuredChatTitle: ['Troubleshooting', 'Resolución de problemas'],
  structuredChatLoadMore: ['Load more', 'Cargar más'],
  structuredChatEmpty: [
    'No recent troubleshooting sessions',
    'No hay conversaciones recientes de resolución de problemas',
  ],
  structuredChatEmptyHint: ['Start a new session below', 'Inicie una nueva conversación abajo'],
  structuredChatStart: ['Start a new session', 'Iniciar una nueva conversación'],
  structuredChatSelectTopic: ['Select a topic', 'Seleccione un tema'],
  structuredChatTyping: ['The assistant is typing', 'El asistente está escribiendo'],
  structuredChatInput: ['Your answer', 'Su respuesta'],
  thumbsUp: ['Thumbs up', 'Pulgar hacia arriba'],
  thumbsDown: ['Thumbs down', 'Pulgar hacia abajo'],
  structuredChatNotStarted: [
    'We were unable to start a new session',
    'No pudimos iniciar una nueva conversación',
  ],
  structuredChatTopicsNotLoaded: ['We were unable to load the chat topics', 'No pudimos cargar los temas'],
  structuredChatUseNotLoaded: [
    'Error loading previous chats',
    'Error al cargar las conversaciones anteriores',
  ],
})
