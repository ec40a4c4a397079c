import { schema as exampleProfile } from '@zelto/experiences/roviviProfile/schema'
import type { DynamicFormSchema, DynamicFormValidationRule } from '@zelto/wire/dynamicForm'
import type { RoviviProfileForms } from '@zelto/wire/enrollment'
import type { Feature } from '../server/Feature'
import { aboutYou, basicInfo, eligibility, roviviProfileCompletion } from './enrollmentForms'
import { requireEnrollment } from './requireEnrollment'
import { sendSnakeCase } from './sendSnakeCase'

/** Whether a part of a form is the rule for the latest year that can be entered, such as that of a surgery. */
const isLatestYearRule = (part: Partial<DynamicFormValidationRule> | null) =>
  part?.type === 'max' && part.label === 'invalidYear'

/** Creates the form of the health profile. Its example has a fixed latest year, which this function replaces by the current one. */
const makeRoviviProfile = (): DynamicFormSchema =>
  JSON.parse(JSON.stringify(exampleProfile), (_key, part) =>
    isLatestYearRule(part) ? { ...part, value: new Date().getFullYear() } : part,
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
          formSchema: makeRoviviProfile(),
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
