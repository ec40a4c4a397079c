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
})
