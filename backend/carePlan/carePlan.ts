import type { CarePlanResponse, Medication } from '@zelto/wire/carePlan'
import type { PlanDefinitionName } from '@zelto/wire/patientUser'
import { languageOf, type Say, sayIn } from '../language'
import { ownProfile } from '../people'
import { siteOf } from '../server/siteOf'
import type { Subject } from '../server/Subject'
import { careTeamOf, makeAdvisor } from './careTeam'

type Plan = Omit<CarePlanResponse, 'user_care_team'>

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

/** Readings that have a tile on Today are asked for as often there (`habits/biomarkerActions.ts`). */
const makePlans = (say: Say): Record<PlanDefinitionName, Plan> => {
  const daily = say('1x per day', '1 vez al día')
  const weekly = [
    { type: 'weight', formatted_frequency: say('3x per week', '3 veces por semana') },
    { type: 'blood_pressure', formatted_frequency: say('2x per week', '2 veces por semana') },
  ]
  const generalTargets = { carb_target_grams: 130, protein_target_ounces: 12 }
  const reversal: Plan = {
    user_medications: [metformin(say, '500')],
    user_tracking: [
      { type: 'glucose', formatted_frequency: daily },
      { type: 'ketone', formatted_frequency: daily },
      ...weekly,
    ],
    user_nutrition: { carb_target_grams: 30, protein_target_ounces: 14 },
  }
  return {
    reversal,
    'diabetes-management': {
      user_medications: [metformin(say, '1000')],
      user_tracking: [
        { type: 'glucose', formatted_frequency: say('3x per day', '3 veces al día') },
        ...weekly,
      ],
      user_nutrition: generalTargets,
    },
    'diabetes-management-non-clinical': {
      user_medications: [],
      user_tracking: [{ type: 'glucose', formatted_frequency: daily }],
      user_nutrition: generalTargets,
    },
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
      return {
        ...makePlans(sayIn(languageOf(person)))[plan],
        user_care_team: careTeamOf(person, siteOf(request)),
      }
    })
    return person => ({ applicantOperatorInfo: () => makeAdvisor(sayIn(languageOf(person))) })
  },
}
