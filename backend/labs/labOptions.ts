import { LAB_ORDER_OPTION } from '@zelto/utils/labOrderOption'
import type { LabOptions } from '@zelto/wire/enrollment'
import { requireEnrollment } from '../enrollment/requireEnrollment'
import { sendSnakeCase } from '../enrollment/sendSnakeCase'
import { namesOf } from '../people'
import type { Feature } from '../server/Feature'
import { makePdf } from '../webPages/makePdf'

/** The lab order that an applicant takes to a lab. Each route refuses people who haven't applied. */
export const labOptions: Feature = {
  addRoutes: (app, context) => {
    app.get('/api/v1/lab_options', async (request, reply) => {
      requireEnrollment(context.requirePerson(request))
      const answer: LabOptions = {
        labOptions: [
          { optionId: LAB_ORDER_OPTION, formUrl: `${context.outsideUrl}/sites/labs.example/order` },
        ],
      }
      return sendSnakeCase(reply, answer)
    })
    app.get(`/api/v1/lab_options/${LAB_ORDER_OPTION}/requisition`, async (request, reply) => {
      const person = context.requirePerson(request)
      requireEnrollment(person)
      return reply.type('application/pdf').send(makePdf(`Lab order: ${namesOf(person).join(' ')}`))
    })
  },
}
