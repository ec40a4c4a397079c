import type {
  AllVideosAnswer,
  CurrentVideoAnswer,
  VideoAnswer,
  WatchedVideoRequest,
} from '@zelto/wire/videos'
import { hasOpenTasks } from '../goal/tasks'
import { languageOf, sayIn, type BilingualText } from '../language'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { type SamplePicture, samplePicture } from '../server/pictures'
import { siteOf } from '../server/siteOf'
import { sendClip } from './sendClip'

/** The videos, in the order in which patients watch them. One has no preview picture. */
const VIDEOS: { title: BilingualText; picture?: SamplePicture }[] = [
  { title: ['What happens in ketosis', 'Qué pasa en la cetosis'], picture: 'avocado' },
  { title: ['Your first week of readings', 'Su primera semana de lecturas'], picture: 'meter' },
  { title: ['Build a plate that fills you up', 'Arme un plato que lo deje satisfecho'], picture: 'plate' },
  { title: ['Why protein matters', 'Por qué importa la proteína'] },
  { title: ['Vegetables that are always fine', 'Verduras que siempre convienen'], picture: 'vegetables' },
  { title: ['Walk after your meals', 'Camine después de comer'], picture: 'walk' },
  { title: ['Sleep and your glucose', 'El sueño y su glucosa'], picture: 'evening' },
  { title: ['Eat out without worries', 'Coma fuera sin preocuparse'], picture: 'burger' },
]
const FIRST_ID = 701
/** The index of the video that can only be watched when the person has no open tasks. */
const VIDEO_AFTER_TASKS = 2

/** `watched` is the number of videos that a person has watched, and so the index of the next one. */
const progressOf = perPerson(() => ({ watched: 1 }))

const videosFor = (person: Person, site: string) => {
  const say = sayIn(languageOf(person))
  const { watched } = progressOf(person)
  return VIDEOS.map(({ title, picture }, index): VideoAnswer => ({
    is_last_video_of_phase: index === VIDEOS.length - 1,
    locked: index > watched,
    phase_content_sequence_id: FIRST_ID + index,
    poster_url: picture ? site + samplePicture(picture) : '',
    title: say(...title),
    video_url: `${site}/videos/${FIRST_ID + index}`,
  }))
}

/** Whether open tasks keep the person from watching the next video. */
const isNextBlocked = (person: Person) =>
  progressOf(person).watched === VIDEO_AFTER_TASKS && hasOpenTasks(person)

/** The teaching videos. Each one is unlocked when the one before it has been watched. */
export const videos: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.get('/api/v1/program_content/video/all', async (request): Promise<AllVideosAnswer> => ({
      all_videos: videosFor(requirePerson(request), siteOf(request)),
    }))
    app.get('/api/v1/program_content/video', async (request): Promise<CurrentVideoAnswer> => {
      const person = requirePerson(request)
      return {
        latest_available_video: videosFor(person, siteOf(request))[progressOf(person).watched] ?? null,
        video_blocked_by_tasks: isNextBlocked(person),
      }
    })
    app.post('/api/v1/program_content/video', async (request, reply) => {
      const person = requirePerson(request)
      const { phase_content_sequence_id: id } = (request.body ?? {}) as Partial<WatchedVideoRequest>
      const progress = progressOf(person)
      const index = Number(id) - FIRST_ID
      if (!VIDEOS[index]) throw new HttpError(404, 'There is no such video.')
      const isNext = index === progress.watched
      if (index > progress.watched || (isNext && isNextBlocked(person)))
        throw new HttpError(409, 'This video is still locked.')
      if (isNext) progress.watched++
      return reply.code(204).send()
    })

    app.get('/videos/:name', async (_request, reply) => sendClip(reply))
    // The videos in articles need a session.
    app.get('/resources/wp-content/*', async (request, reply) => {
      requirePerson(request)
      return sendClip(reply)
    })
  },
}
