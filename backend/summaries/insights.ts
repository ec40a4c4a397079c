import { randomUUID } from 'node:crypto'
import type { EndActionData, EndPatientActionInput, InsightAction } from '@zelto/wire/insights'
import { type Say, sayInBoth } from '../language'
import { requireProfile, type Person } from '../people'
import { perPerson } from '../perPerson'
import { datesOfPastWeek } from '../sampleDates'
import type { Feature } from '../server/Feature'

/** An insight of a patient. All sample insights have these texts, which can be missing in the API. */
export type Insight = InsightAction &
  Record<
    'actionContentId' | 'title' | 'details' | 'location' | 'type' | 'createdOnUtc' | 'startDateUtc',
    string
  >

/** The fields in which the sample insights differ from each other. */
interface Sample extends Partial<Insight> {
  actionContentId: string
  /** When the patient got the insight: a day of the last complete week, where 0 is Monday, and a time. */
  assigned: [day: number, time: string]
  /** Whether the patient has closed the insight. */
  isClosed?: true
  title: string
  details: string
}

const makeSamples = (say: Say): Partial<Record<string, Sample[]>> => ({
  'reversal@example.com': [
    {
      actionContentId: 'steady-ketones',
      assigned: [2, '09:00'],
      isClosed: true,
      title: say('Your ketones are on track', 'Sus cetonas van por buen camino'),
      details: say(
        'Your latest ketone readings were all in nutritional ketosis. Your way of eating is working.',
        'Sus últimas lecturas de cetonas estaban todas en cetosis nutricional. Su forma de comer está dando resultado.',
      ),
      category: 'ketone',
    },
    {
      actionContentId: 'weight-in-the-morning',
      assigned: [2, '18:00'],
      isClosed: true,
      title: say('Weigh yourself at the same time', 'Pésese siempre a la misma hora'),
      details: say(
        'Your weight can change by a few pounds within a day. If you step on the scale before breakfast, your numbers are easier to compare.',
        'Su peso puede variar unas libras en un mismo día. Si se pesa antes del desayuno, es más fácil comparar los números.',
      ),
      category: 'weight',
      ctaLink: '/weight',
      ctaLabel: say('Log your weight', 'Registrar su peso'),
    },
    {
      actionContentId: 'evenings-and-mornings',
      assigned: [6, '09:00'],
      title: say('Your evenings shape your mornings', 'Sus noches influyen en sus mañanas'),
      details: say(
        'An early dinner and a short walk after it often bring a lower glucose the next morning. Check yours before breakfast to see what works for you.',
        'Cenar temprano y dar un paseo corto después suele bajar la glucosa de la mañana siguiente. Mídala antes del desayuno para ver qué le funciona a usted.',
      ),
      ctaLink: '/discover/content/a-quiet-evening',
      ctaLabel: say('Read about quiet evenings', 'Leer sobre las noches tranquilas'),
    },
    {
      actionContentId: 'walk-after-meals',
      assigned: [6, '18:00'],
      isClosed: true,
      title: say('Walk after you eat', 'Camine después de comer'),
      details: say(
        'Ten minutes of walking after a meal can keep your glucose from rising too far. Measure it two hours later and see the difference.',
        'Caminar diez minutos después de comer puede evitar que su glucosa suba demasiado. Mídala dos horas después y vea la diferencia.',
      ),
    },
  ],
  'spanish@example.com': [
    {
      actionContentId: 'sync-at-once',
      assigned: [4, '09:00'],
      title: say('Sync right after you measure', 'Sincronice justo después de medirse'),
      details: say(
        'The sooner your readings arrive, the sooner your care team sees how you are doing.',
        'Cuanto antes lleguen sus lecturas, antes verá su equipo de atención cómo le va.',
      ),
      location: 'insights.bluetooth',
    },
  ],
})

const toInsight = ({ assigned: [day, time], isClosed, ...own }: Sample): Insight => {
  const assignedAt = new Date(`${datesOfPastWeek(1)[day]}T${time}`).toISOString()
  return {
    patientActionId: randomUUID(),
    location: 'insights',
    defaultDaysActive: 7,
    category: 'glucose',
    iconUrl: null,
    ctaLink: null,
    ctaLabel: null,
    createdOnUtc: assignedAt,
    updatedOnUtc: assignedAt,
    type: 'insight',
    startDateUtc: assignedAt,
    endDateUtc: isClosed ? assignedAt : null,
    ...own,
  }
}

/** All insights that a person has got, including closed ones. */
export const allInsightsOf = perPerson(person =>
  (makeSamples(sayInBoth)[person.sampleEmail] ?? []).map(toInsight),
)

/** The insights that the app shows to a person at one of its places, such as "insights.bluetooth". */
export const insightsOf = (person: Person, location?: string) =>
  allInsightsOf(person).filter(insight => insight.location === location && !insight.endDateUtc)

export const findInsight = (person: Person, patientActionId: string) =>
  allInsightsOf(person).find(insight => insight.patientActionId === patientActionId)

/** Short tips for a patient that fit their readings. `contentActions` returns them. Here patients close them. */
export const insights: Feature = {
  schema: `
    extend type Actions {
      insightsActions: [InsightAction!]
    }
    extend type Mutation {
      endAction(requestData: EndPatientActionInput!): EndedAction
    }

    type InsightAction {
      patientActionId: String!
      title: String
      details: String
      location: String
      defaultDaysActive: Int
      category: String
      iconUrl: String
      ctaLink: String
      ctaLabel: String
      createdOnUtc: String
      updatedOnUtc: String
      type: String
      actionContentId: String
      startDateUtc: String
      endDateUtc: String
    }
    input EndPatientActionInput {
      zeltoId: String!
      patientActionId: String!
      startDateUtc: String
      endDateUtc: String!
    }
    type EndedAction {
      patientActionId: String
      endDateUtc: String
    }
  `,
  createResolvers: ({ person }) => ({
    endAction: ({ requestData }: { requestData: EndPatientActionInput }): EndActionData['endAction'] => {
      requireProfile(person, requestData.zeltoId ?? '')
      const { patientActionId, endDateUtc } = requestData
      const insight = findInsight(person, patientActionId)
      if (!insight) throw new Error('There is no such action.')
      insight.endDateUtc = endDateUtc
      return { patientActionId, endDateUtc }
    },
  }),
}
