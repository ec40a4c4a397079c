import type { CarePlanResponse } from '@zelto/wire/carePlan'
import type { PlanDefinitionName } from '@zelto/wire/patientUser'
import { languageOf, type Say, sayIn } from '../language'
import { requireProfile } from '../people'
import type { Feature } from '../server/Feature'
import { siteOf } from '../server/siteOf'
import { careTeamOf, makeAdvisor } from './careTeam'
import { medicationsOf } from './medicationsOf'
import { TRACKING } from './tracking'

/** What the plan asks a patient to measure, with texts such as "3x per week". */
const trackingFor = (say: Say, plan: PlanDefinitionName) =>
  TRACKING[plan].map(([type, frequency, cadence]) => {
    const times = frequency === 1 ? '1 vez' : `${frequency} veces`
    const spanish = cadence === 'day' ? `${times} al día` : `${times} por semana`
    return {
      type: type.replace(' ', '_'),
      formatted_frequency: say(`${frequency}x per ${cadence}`, spanish),
    }
  })

/** The daily targets of everybody who isn't on the reversal plan. */
const GENERAL_TARGETS = { carb_target_grams: 130, protein_target_ounces: 12 }

const NUTRITION: Record<PlanDefinitionName, CarePlanResponse['user_nutrition']> = {
  reversal: { carb_target_grams: 30, protein_target_ounces: 14 },
  'diabetes-management': GENERAL_TARGETS,
  'diabetes-management-non-clinical': GENERAL_TARGETS,
}

/** A patient's care plan, and who an applicant can write to. */
export const carePlan: Feature = {
  schema: `
    extend type Query {
      applicantOperatorInfo: ApplicantOperator
    }
    type ApplicantOperator {
      firstName: String
      lastName: String
      photoUrl: String
      title: String
      operatorId: Int!
      operatorBio: String
    }
  `,
  addRoutes: (app, { requirePerson }) => {
    app.get('/api/v2/care_plan', async (request): Promise<CarePlanResponse> => {
      const person = requirePerson(request)
      const plan = requireProfile(person).currentPlanDefinition?.name.value ?? 'reversal'
      const say = sayIn(languageOf(person))
      return {
        user_medications: medicationsOf(person, say),
        user_nutrition: NUTRITION[plan],
        user_tracking: trackingFor(say, plan),
        user_care_team: careTeamOf(person, siteOf(request)),
      }
    })
  },
  createResolvers: ({ person, site }) => ({
    applicantOperatorInfo: () => makeAdvisor(sayIn(languageOf(person)), site),
  }),
}
