import { catalog } from '../catalog'

/** The teaching videos and their player. */
export const videos = catalog({
  educationalVideos: ['Educational Videos', 'Videos educativos'],
  watchNow: ['Watch Now', 'Para ver ahora'],
  allVideos: ['All Videos', 'Todos los videos'],
  noVideos: ['There are no videos for you yet.', 'Todavía no hay videos para usted.'],
  playNamedVideo: ['Play video: {title}', 'Reproducir el video: {title}'],
  lockedVideo: ['Locked video: {title}', 'Video bloqueado: {title}'],
  videoBlockedByTasks: [
    'You have one or more tasks to complete in order to unlock this video.',
    'Para desbloquear este video, debe completar una o más tareas.',
  ],
  videoWatched: ['Ok, I watched this', 'Listo, ya lo vi'],
  videosNotLoaded: ['Unable to load videos.', 'No se pudieron cargar los videos.'],
  videoNotReported: [
    'We couldn’t save that you watched this video. Please try again.',
    'No pudimos guardar que usted vio este video. Inténtelo de nuevo.',
  ],

  video: ['Video', 'Video'],
  videoNotLoaded: ['We couldn’t play this video.', 'No pudimos reproducir este video.'],
})
