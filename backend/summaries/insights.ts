import { randomUUID } from 'node:crypto'
import type { EndActionData, EndPatientActionInput, InsightAction } from '@zelto/wire/insights'
import { type Say, sayLater } from '../language'
import { ownProfile, type Person, weekBefore } from '../people'
import { personData } from '../personData'
import type { Subject } from '../server/Subject'

/** What differs between the sample insights. */
interface Sample extends Partial<InsightAction> {
  actionContentId: string
  /** A time of the last whole week, whose days are counted from Monday. */
  assigned: [day: number, time: string]
  /** Closed by the patient. */
  isOver?: true
  title: string
  details: string
}

const makeSamples = (say: Say): Partial<Record<string, Sample[]>> => ({
  'reversal@example.com': [
    {
      actionContentId: 'steady-ketones',
      assigned: [2, '09:00'],
      isOver: true,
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
      isOver: true,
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
      isOver: true,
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

const toInsight = ({ assigned: [day, time], isOver, ...own }: Sample): InsightAction => {
  const assignedAt = new Date(`${weekBefore(1)[day]}T${time}`).toISOString()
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
    endDateUtc: isOver ? assignedAt : null,
    ...own,
  }
}

/** All insights that a person was sent, also those that they have closed. */
export const allInsightsOf = personData(person =>
  (makeSamples(sayLater)[person.sampleEmail] ?? []).map(toInsight),
)

/** The insights that a person is shown at a place in the app. */
export const insightsOf = (person: Person, location?: string) =>
  allInsightsOf(person).filter(insight => insight.location === location && !insight.endDateUtc)

export const findInsight = (person: Person, patientActionId: string) =>
  allInsightsOf(person).find(insight => insight.patientActionId === patientActionId)

export const insights: Subject = {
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
  start: () => person => ({
    endAction: ({ requestData }: { requestData: EndPatientActionInput }): EndActionData['endAction'] => {
      ownProfile(person, requestData.zeltoId ?? '')
      const { patientActionId, endDateUtc } = requestData
      const insight = findInsight(person, patientActionId)
      if (!insight) throw new Error('There is no such action.')
      insight.endDateUtc = endDateUtc
      return { patientActionId, endDateUtc }
    },
  }),
}
