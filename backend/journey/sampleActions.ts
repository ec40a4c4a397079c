import { type Say, sayInBoth } from '../language'
import type { Person } from '../people'
import { timeDaysAgo } from '../sampleDates'
import type { StageContent } from './content'
import { type PersonAction, type PersonSeries, toPersonAction, toPersonSeries } from './personActions'

/**
 * Where the sample accounts are in their treatment journey: the index of the stage, that of the series in it, and how many actions
 * of that series are complete. Other accounts haven't begun the journey.
 */
const JOURNEY_POSITIONS: Partial<Record<string, { stage: number; series: number; completedCount?: number }>> =
  {
    'reversal@example.com': { stage: 5, series: -1, completedCount: 1 },
    'spanish@example.com': { stage: 3, series: 1 },
    'diabetes@example.com': { stage: 0, series: 0 },
    'nonclinical@example.com': { stage: 0, series: 0, completedCount: 1 },
    'new@example.com': { stage: 0, series: 0 },
  }

const createStarterKitOrder = (say: Say) =>
  toPersonAction(
    {
      id: 'order-your-starter-kit',
      title: say('Order your starter kit', 'Pida su kit de inicio'),
      contentType: 'task',
      minutes: 3,
      what: say('Tell us where to send it.', 'Díganos a dónde enviarlo.'),
      link: '/request-starter-kit',
      label: say('Order', 'Pedir'),
    },
    { type: 'questionnaire', createdOnUtc: timeDaysAgo(0, 0).toISOString() },
  )

/** Returns the current series of a sample account. */
export const createSampleSeries = ({ sampleEmail }: Person, journey: StageContent[]): PersonSeries[] => {
  const position = JOURNEY_POSITIONS[sampleEmail]
  if (!position) return []
  const series = toPersonSeries(journey[position.stage]!.series.at(position.series)!, position.completedCount)
  if (sampleEmail === 'diabetes@example.com') series.oneTimeActions[1]!.bringsHabit = true
  if (sampleEmail === 'new@example.com') {
    // The series begins with unpacking the starter kit. This person still has to order it.
    series.oneTimeActions[0]!.patientActionId = null
    series.oneTimeActions.unshift(createStarterKitOrder(sayInBoth))
  }
  return [series]
}

/** Returns the actions of a sample account that belong to no series. */
export const createSampleSingleActions = ({ sampleEmail }: Person, say: Say): PersonAction[] => {
  if (sampleEmail !== 'reversal@example.com') return []
  return [
    toPersonAction(
      {
        id: 'plan-your-weekend',
        title: say('Plan your meals for the weekend', 'Planee sus comidas del fin de semana'),
        contentType: 'article',
        minutes: 4,
        what: say('Restaurants, parties, long drives.', 'Restaurantes, fiestas y viajes largos.'),
        when: say('Before Friday', 'Antes del viernes'),
        link: '/discover/content/plan-your-weekend',
        label: say('Read', 'Leer'),
      },
      { createdOnUtc: timeDaysAgo(2, 9).toISOString() },
    ),
    toPersonAction(
      {
        id: 'daily-reflection',
        title: say('How have you been doing?', '¿Cómo se ha sentido?'),
        contentType: 'quiz',
        minutes: 3,
        what: say('About the last two weeks.', 'Sobre las últimas dos semanas.'),
        link: 'daily-reflection',
        label: say('Begin', 'Comenzar'),
      },
      { type: 'questionnaire', createdOnUtc: timeDaysAgo(1, 9).toISOString() },
    ),
  ]
}
