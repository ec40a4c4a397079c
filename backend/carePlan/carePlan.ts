import type { CarePlanResponse, Medication } from '@zelto/wire/carePlan'
import type { PlanDefinitionName } from '@zelto/wire/patientUser'
import { languageOf, type Say, sayIn } from '../language'
import { ownProfile } from '../people'
import { siteOf } from '../server/siteOf'
import type { Subject } from '../server/Subject'
import { careTeamOf, makeAdvisor } from './careTeam'
import { toldMedications } from './toldMedications'
import { TRACKING } from './tracking'

type Plan = Pick<CarePlanResponse, 'user_medications' | 'user_nutrition'>

const metformin = (say: Say, dose: string): Medication => ({
  id: 'metformin',
  drugName: say('Metformin', 'Metformina'),
  currentDosages: [
    {
      dose,
      unit: 'mg',
      frequency: say('2x per day', '2 veces al día'),
      additionalInstructions: say('With breakfast and dinner', 'Con el desayuno y la cena'),
    },
  ],
})

const trackingFor = (say: Say, plan: PlanDefinitionName) =>
  TRACKING[plan].map(([type, frequency, cadence]) => {
    const times = frequency === 1 ? '1 vez' : `${frequency} veces`
    const spanish = cadence === 'day' ? `${times} al día` : `${times} por semana`
    return {
      type: type.replace(' ', '_'),
      formatted_frequency: say(`${frequency}x per ${cadence}`, spanish),
    }
  })

const makePlans = (say: Say): Record<PlanDefinitionName, Plan> => {
  const generalTargets = { carb_target_grams: 130, protein_target_ounces: 12 }
  return {
    reversal: {
      user_medications: [metformin(say, '500')],
      user_nutrition: { carb_target_grams: 30, protein_target_ounces: 14 },
    },
    'diabetes-management': {
      user_medications: [metformin(say, '1000')],
      user_nutrition: generalTargets,
    },
    'diabetes-management-non-clinical': { user_medications: [], user_nutrition: generalTargets },
  }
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
      const { user_medications, ...own } = makePlans(say)[plan]
      return {
        ...own,
        user_medications: toldMedications(person) ?? user_medications,
        user_tracking: trackingFor(say, plan),
        user_care_team: careTeamOf(person, siteOf(request)),
      }
    })
    return person => ({ applicantOperatorInfo: () => makeAdvisor(sayIn(languageOf(person))) })
  },
}
