import { schema as exampleProfile } from '@zelto/experiences/roviviProfile/schema'
import type { DynamicFormSchema, DynamicFormValidationRule } from '@zelto/wire/dynamicForm'
import type { RoviviProfileForms } from '@zelto/wire/enrollment'
import type { Feature } from '../server/Feature'
import { aboutYou, basicInfo, eligibility, roviviProfileCompletion } from './enrollmentForms'
import { requireEnrollment } from './requireEnrollment'
import { sendSnakeCase } from './sendSnakeCase'

/** The form of the health profile. Its years end with the current one, and not with the fixed year of the example. */
const roviviProfile = (): DynamicFormSchema =>
  JSON.parse(JSON.stringify(exampleProfile), (_key, value: Partial<DynamicFormValidationRule> | null) =>
    value?.type === 'max' && value.label === 'invalidYear'
      ? { ...value, value: new Date().getFullYear() }
      : value,
  )

/** The forms that applicants fill in. Each route refuses people who haven't applied. */
export const forms: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.get<{ Querystring: Record<string, string> }>(
      '/api/v1/forms/rovivi-profile',
      async (request, reply) => {
        requireEnrollment(requirePerson(request))
        const withCompletion = request.query.include_completion_schema === 'true'
        const answer: RoviviProfileForms = {
          formSchema: roviviProfile(),
          ...(withCompletion && { formCompletionSchema: roviviProfileCompletion }),
        }
        return sendSnakeCase(reply, answer)
      },
    )

    for (const [name, schema] of Object.entries({
      'basic-info': basicInfo,
      'about-you': aboutYou,
      eligibility,
    }))
      app.get(`/api/v1/forms/${name}`, async (request, reply) => {
        requireEnrollment(requirePerson(request))
        return sendSnakeCase(reply, schema)
      })
  },
}
