import type { ScreenerAnswer, ScreenerFollowUp, ScreenerResponseRequest } from '@zelto/wire/screeners'
import { completeAction, singleActionsOf } from '../journey/assignedActions'
import { languageOf, type Say, sayIn } from '../language'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { completedScreeners } from './completedScreeners'
import { makeScreener } from './makeScreener'

const makeFrequencies = (say: Say) => [
  say('Not at all', 'Ningún día'),
  say('Several days', 'Varios días'),
  say('More than half the days', 'Más de la mitad de los días'),
  say('Nearly every day', 'Casi todos los días'),
]

/** The questions of each section. The keys are the titles of the sections. */
const makeQuestions = (say: Say) => ({
  [say('How you have been feeling', 'Cómo se ha sentido')]: [
    say(
      'In the last two weeks, how often did you feel worn out by taking care of your diabetes?',
      'En las últimas dos semanas, ¿con qué frecuencia se sintió agotado o agotada por el cuidado de su diabetes?',
    ),
    say(
      'How often did you feel nervous, worried or tense?',
      '¿Con qué frecuencia sintió nervios, preocupación o tensión?',
    ),
    say(
      'How often did you enjoy things that you usually like to do?',
      '¿Con qué frecuencia disfrutó de las cosas que normalmente le gusta hacer?',
    ),
  ],
  [say('Your everyday life', 'Su vida diaria')]: [
    say(
      'How often did you eat because of stress, boredom or sadness, and not because you were hungry?',
      '¿Con qué frecuencia comió por estrés, aburrimiento o tristeza, y no porque tuviera hambre?',
    ),
    say('How often did you sleep well?', '¿Con qué frecuencia durmió bien?'),
    say(
      'How often did you have somebody to turn to when things got hard?',
      '¿Con qué frecuencia tuvo a quién acudir en los momentos difíciles?',
    ),
  ],
})

interface Route {
  Params: { id: string }
  Querystring: { patientActionId?: string }
}

/** Questionnaires about a patient's well-being, which the care team assigns as actions. */
export const screeners: Feature = {
  addRoutes: (app, { requirePerson }) => {
    /** Returns the questionnaire of a request. Refuses it if the questionnaire isn't assigned to the person. */
    const requireAssigned = (request: Parameters<typeof requirePerson>[0]) => {
      const person = requirePerson(request)
      const { id } = request.params as Route['Params']
      const { patientActionId } = request.query as Route['Querystring']
      const action = singleActionsOf(person).find(each => each.patientActionId === patientActionId)
      if (!action || action.ctaLink !== id) throw new HttpError(404, 'There is no such questionnaire.')
      return { person, id, patientActionId: action.patientActionId! }
    }
    app.get('/api/v1/screeners/:id', async (request): Promise<ScreenerAnswer> => {
      const { person, id } = requireAssigned(request)
      const say = sayIn(languageOf(person))
      return makeScreener({
        id,
        title: say('How have you been doing?', '¿Cómo se ha sentido?'),
        questions: makeQuestions(say),
        answers: makeFrequencies(say),
      })
    })
    app.post<{ Body: Partial<ScreenerResponseRequest> | null }>(
      '/api/v1/screeners/:id/response',
      async (request): Promise<ScreenerFollowUp> => {
        const { person, patientActionId } = requireAssigned(request)
        const answers = request.body?.item?.flatMap(({ item = [] }) => item)
        if (!answers?.length || answers.some(({ answer }) => !answer?.length))
          throw new HttpError(400, 'An answer is missing.')
        completeAction(person, patientActionId)
        completedScreeners(person).push(new Date().toISOString())
        // Nobody reads these titles: the app takes the first for analytics, and finds a picture by the second.
        return { actionTitle: 'Name what you feel', activityTitle: 'Emotional Agility (1)' }
      },
    )
  },
}
