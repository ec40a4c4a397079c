import { randomUUID } from 'node:crypto'
import type { EndActionData, EndPatientActionInput, InsightAction } from '@zelto/wire/insights'
import { languageOf, sayIn } from '../language'
import { ownProfile, type Person, timeAt } from '../people'
import { personData } from '../personData'
import type { Subject } from '../Subject'

const makeInsights = (person: Person): InsightAction[] => {
  if (person.email !== 'reversal@example.com') return []
  const say = sayIn(languageOf(person))
  const assignedAt = timeAt(1, 9).toISOString()
  return [
    {
      patientActionId: randomUUID(),
      title: say('Your evenings shape your mornings', 'Sus noches influyen en sus mañanas'),
      details: say(
        'An early dinner and a short walk after it often bring a lower glucose the next morning. Check yours before breakfast to see what works for you.',
        'Cenar temprano y dar un paseo corto después suele bajar la glucosa de la mañana siguiente. Mídala antes del desayuno para ver qué le funciona a usted.',
      ),
      location: 'insights',
      defaultDaysActive: 7,
      category: 'glucose',
      iconUrl: null,
      ctaLink: '/glucose',
      ctaLabel: say('Log your glucose', 'Registrar su glucosa'),
      createdOnUtc: assignedAt,
      updatedOnUtc: assignedAt,
      type: 'insight',
      actionContentId: 'evenings-and-mornings',
      startDateUtc: assignedAt,
      endDateUtc: null,
    },
  ]
}

const stateOf = personData(person => ({ insights: makeInsights(person) }))

/** The insights that a person is shown at a place in the app. */
export const insightsOf = (person: Person, location?: string) =>
  stateOf(person).insights.filter(insight => insight.location === location)

export const findInsight = (person: Person, patientActionId: string) =>
  stateOf(person).insights.find(insight => insight.patientActionId === patientActionId)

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
      if (!findInsight(person, patientActionId)) throw new Error('There is no such action.')
      const state = stateOf(person)
      state.insights = state.insights.filter(insight => insight.patientActionId !== patientActionId)
      return { patientActionId, endDateUtc }
    },
  }),
}
