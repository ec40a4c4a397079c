import type { CarePlanResponse } from '@zelto/wire/carePlan'
import type { PlanDefinitionName } from '@zelto/wire/patientUser'
import { languageOf, type Say, sayIn } from '../language'
import { ownProfile } from '../people'
import { siteOf } from '../server/siteOf'
import type { Subject } from '../server/Subject'
import { careTeamOf, makeAdvisor } from './careTeam'
import { medicationsOf } from './medicationsOf'
import { TRACKING } from './tracking'

const trackingFor = (say: Say, plan: PlanDefinitionName) =>
  TRACKING[plan].map(([type, frequency, cadence]) => {
    const times = frequency === 1 ? '1 vez' : `${frequency} veces`
    const spanish = cadence === 'day' ? `${times} al día` : `${times} por semana`
    return {
      type: type.replace(' ', '_'),
      formatted_frequency: say(`${frequency}x per ${cadence}`, spanish),
    }
  })

const GENERAL_TARGETS = { carb_target_grams: 130, protein_target_ounces: 12 }

const NUTRITION: Record<PlanDefinitionName, CarePlanResponse['user_nutrition']> = {
  reversal: { carb_target_grams: 30, protein_target_ounces: 14 },
  'diabetes-management': GENERAL_TARGETS,
  'diabetes-management-non-clinical': GENERAL_TARGETS,
}

export const carePlan: Subject = {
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
  start: (app, { callerOf }) => {
    app.get('/api/v2/care_plan', async (request): Promise<CarePlanResponse> => {
      const person = callerOf(request)
      const plan = ownProfile(person).currentPlanDefinition?.name.value ?? 'reversal'
      const say = sayIn(languageOf(person))
      return {
        user_medications: medicationsOf(person, say),
        user_nutrition: NUTRITION[plan],
        user_tracking: trackingFor(say, plan),
        user_care_team: careTeamOf(person, siteOf(request)),
      }
    })
    return (person, site) => ({
      applicantOperatorInfo: () => makeAdvisor(sayIn(languageOf(person)), site),
    })
  },
}
