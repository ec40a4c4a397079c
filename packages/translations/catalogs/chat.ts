import { catalog } from '../catalog'

export const chat = catalog({
  chatMessageNotSent: [
    'We could not send your message at this time',
    'No pudimos enviar su mensaje en este momento',
  ],
  chatNotLoaded: [
    'We were unable to load your chat history',
    'No pudimos cargar el historial de sus mensajes',
  ],
  carePlanNotLoaded: [
    'There was an issue retrieving your Care Plan',
    'Hubo un problema al obtener su plan de atención',
  ],
  chatMessagesNotRead: ['Failed to mark messages as read', 'No se pudieron marcar los mensajes como leídos'],
  structuredChatNotStarted: ['We were unable to start a new session', 'No pudimos iniciar una nueva sesión'],
  structuredChatTopicsNotLoaded: ['We were unable to load the chat topics', 'No pudimos cargar los temas'],
  structuredChatUseNotLoaded: ['Error loading previous chats', 'Error al cargar las sesiones anteriores'],
  messageApplicantPlaceholder: ['Send a message', 'Envíe un mensaje'],
  messageCoachPlaceholder: ['Message {name}...', 'Mensaje para {name}...'],
  messageAnyCoachPlaceholder: ['Message your coach...', 'Mensaje para su coach...'],
  selectOptionAbove: [
    'Select an option above to continue',
    'Para continuar, seleccione una de las opciones de arriba',
  ],
  sendMessage: ['Send', 'Enviar'],
  addPhoto: ['Add a photo', 'Agregar una foto'],
  hideKeyboard: ['Hide the keyboard', 'Ocultar el teclado'],
  photo: ['Photo', 'Foto'],

  coachRole: ['Current Coach', ''],
  enrollmentAdvisorRole: ['Enrollment Advisor', ''],
  seeCareTeam: ['See care team', ''],

  imagePickerTitle: ['Select a Photo', ''],
  imagePickerTakePhoto: ['Take Photo...', ''],
  imagePickerChoosePhoto: ['Choose from Library...', ''],
  imagePickerPermissionMissing: ['Missing Permission', ''],
  imagePickerPermissionMissingDescription: [
    'Please go to your device settings and turn on permission for Zelto to access your camera and photo library.',
    '',
  ],
  imagePickerOpenSettings: ['Open Settings', ''],
  imagePickerCameraUnavailable: ['Camera unavailable', ''],
  imagePickerLibraryUnavailable: ['Photo library unavailable', ''],
  imagePickerCameraPermission: ['Zelto Rovivi Camera Permission', ''],
  imagePickerCameraReason: [
    'Zelto accesses the camera to enable you to send photos to your health coach and to the community.',
    '',
  ],
  imagePickerLibraryPermission: ['Zelto Rovivi Photo Library Permission', ''],
  imagePickerLibraryReason: [
    'Zelto accesses the photo library to enable you to send photos to your health coach and to the community.',
    '',
  ],
  imagePickerError: ['Error', ''],
  imagePickerCameraError: ['Error attempting to open camera', ''],
  imagePickerLibraryError: ['Error accessing photo library', ''],
})
