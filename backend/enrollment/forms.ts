import { schema as exampleProfile } from '@zelto/experiences/roviviProfile/schema'
import type { DynamicFormSchema, DynamicFormValidationRule } from '@zelto/wire/dynamicForm'
import type { RoviviProfileForms } from '@zelto/wire/enrollment'
import type { Subject } from '../server/Subject'
import { aboutYou, basicInfo, eligibility, roviviProfileCompletion } from './enrollmentForms'
import { enrollmentOf } from './enrollmentOf'
import { sendSnakeCase } from './sendSnakeCase'

/** The example ends with a year that is long past. Here people can enter what has happened until today. */
const roviviProfile = (): DynamicFormSchema =>
  JSON.parse(JSON.stringify(exampleProfile), (_key, value: Partial<DynamicFormValidationRule> | null) =>
    value?.type === 'max' && value.label === 'invalidYear'
      ? { ...value, value: new Date().getFullYear() }
      : value,
  )

export const forms: Subject = {
  start: (app, { callerOf }) => {
    app.get<{ Querystring: Record<string, string> }>(
      '/api/v1/forms/rovivi-profile',
      async (request, reply) => {
        enrollmentOf(callerOf(request))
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
        enrollmentOf(callerOf(request))
        return sendSnakeCase(reply, schema)
      })
  },
}
