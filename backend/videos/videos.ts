import type {
  AllVideosAnswer,
  CurrentVideoAnswer,
  VideoAnswer,
  WatchedVideoRequest,
} from '@zelto/wire/videos'
import { hasOpenTasks } from '../goal/tasks'
import { languageOf, sayIn, type Text } from '../language'
import type { Person } from '../people'
import { personData } from '../personData'
import { type SamplePicture, samplePicture } from '../server/pictures'
import { Refusal } from '../server/refusal'
import { siteOf } from '../server/siteOf'
import type { Subject } from '../server/Subject'
import { sendClip } from './sendClip'

/** In the order in which they are to be watched. One has no picture of its own. */
const VIDEOS: { title: Text; picture?: SamplePicture }[] = [
  { title: ['What happens in ketosis', 'Qué pasa en la cetosis'], picture: 'avocado' },
  { title: ['Your first week of readings', 'Su primera semana de lecturas'], picture: 'meter' },
  { title: ['Build a plate that fills you up', 'Arme un plato que lo deje satisfecho'], picture: 'lunch' },
  { title: ['Why protein matters', 'Por qué importa la proteína'] },
  { title: ['Vegetables that are always fine', 'Verduras que siempre convienen'], picture: 'vegetables' },
  { title: ['Walk after your meals', 'Camine después de comer'], picture: 'walk' },
  { title: ['Sleep and your glucose', 'El sueño y su glucosa'], picture: 'evening' },
  { title: ['Eat out without worries', 'Coma fuera sin preocuparse'], picture: 'pizza' },
]
const FIRST_ID = 701
/** The one that can only be watched once there are no open tasks. */
const WAITS_FOR_TASKS = 2

const progressOf = personData(() => ({ watched: 1 }))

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

const isBlocked = (person: Person) => progressOf(person).watched === WAITS_FOR_TASKS && hasOpenTasks(person)

/** The teaching videos. Each that was watched opens the next one. */
export const videos: Subject = {
  start: (app, { callerOf }) => {
    app.get('/api/v1/program_content/video/all', async (request): Promise<AllVideosAnswer> => ({
      all_videos: videosFor(callerOf(request), siteOf(request)),
    }))
    app.get('/api/v1/program_content/video', async (request): Promise<CurrentVideoAnswer> => {
      const person = callerOf(request)
      return {
        latest_available_video: videosFor(person, siteOf(request))[progressOf(person).watched] ?? null,
        video_blocked_by_tasks: isBlocked(person),
      }
    })
    app.post('/api/v1/program_content/video', async (request, reply) => {
      const person = callerOf(request)
      const { phase_content_sequence_id: id } = (request.body ?? {}) as Partial<WatchedVideoRequest>
      const progress = progressOf(person)
      const index = Number(id) - FIRST_ID
      if (!VIDEOS[index]) throw new Refusal(404, 'There is no such video.')
      if (index > progress.watched || isBlocked(person)) throw new Refusal(409, 'This video is still locked.')
      if (index === progress.watched) progress.watched++
      return reply.code(204).send()
    })

    app.get('/videos/:name', async (_request, reply) => sendClip(reply))
    // Those within articles are only for people who have logged in.
    app.get('/resources/wp-content/*', async (request, reply) => {
      callerOf(request)
      return sendClip(reply)
    })
  },
}
