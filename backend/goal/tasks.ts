import type { TaskAnswer, TasksAnswer } from '@zelto/wire/tasks'
import { type Say, sayInBoth } from '../language'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { hasSampleData } from '../samplePeople'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { samplePicture } from '../server/pictures'
import { siteOf } from '../server/siteOf'

const makeTasks = (say: Say): TaskAnswer[] => [
  {
    id: 301,
    type: 'video',
    category: 'food_environment',
    header: 'Video',
    title: say('Three breakfasts without bread', 'Tres desayunos sin pan'),
    icon: 'video',
    primary_cta_label: say('Watch', 'Ver'),
    primary_cta_url: '',
    secondary_cta_label: say('Done', 'Listo'),
    secondary_cta_url: '',
    video_id: 17,
    video_poster_url: samplePicture('omelet'),
    video_source_url: '/videos/three-breakfasts',
    task_completion: { completed: 0, expected: 1, duration: 'no_duration' },
  },
  {
    id: 302,
    type: 'action',
    category: 'communicate_plan',
    header: say('This week', 'Esta semana'),
    title: say('Tell your coach what you will have for breakfast', 'Cuéntele a su coach qué va a desayunar'),
    icon: 'communicate',
    primary_cta_label: say('Write', 'Escribir'),
    primary_cta_url: '/chat',
    secondary_cta_label: say('Done', 'Listo'),
    secondary_cta_url: '',
    task_completion: { completed: 0, expected: 1, duration: 'week' },
  },
  {
    id: 303,
    type: 'action',
    category: 'food_environment',
    header: say('This week', 'Esta semana'),
    title: say('Choose a breakfast for tomorrow', 'Elija un desayuno para mañana'),
    icon: 'food_environment',
    primary_cta_label: say('Read', 'Leer'),
    primary_cta_url: '/discover/content/three-breakfasts',
    secondary_cta_label: say('Done', 'Listo'),
    secondary_cta_url: '',
    task_completion: { completed: 0, expected: 1, duration: 'week' },
  },
]

/** The tasks that a person hasn't completed yet. */
const openTasksOf = perPerson(person => ({ tasks: hasSampleData(person) ? makeTasks(sayInBoth) : [] }))

export const hasOpenTasks = (person: Person) => openTasksOf(person).tasks.length > 0

/** The tasks that belong to a patient's goal. */
export const tasks: Feature = {
  addRoutes: (app, { requirePerson }) => {
    const toUrl = (site: string, path?: string | null) => path && site + path

    app.get('/api/v2/tasks', async (request): Promise<TasksAnswer> => ({
      tasks: openTasksOf(requirePerson(request)).tasks.map(task => ({
        ...task,
        video_poster_url: toUrl(siteOf(request), task.video_poster_url),
        video_source_url: toUrl(siteOf(request), task.video_source_url),
      })),
    }))
    // Completes a task. "Phase content" is the older name of tasks.
    app.post<{ Params: { id: string } }>('/api/v1/phase_content/:id', async (request, reply) => {
      const open = openTasksOf(requirePerson(request))
      const completed = open.tasks.find(({ id }) => id === Number(request.params.id))
      if (!completed) throw new HttpError(404, 'There is no such task.')
      open.tasks = open.tasks.filter(task => task !== completed)
      return reply.code(204).send()
    })
  },
}
