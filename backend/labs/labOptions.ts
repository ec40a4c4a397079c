import { LAB_ORDER_OPTION } from '@zelto/utils/labOrderOption'
import type { LabOptions } from '@zelto/wire/enrollment'
import { enrollmentOf } from '../enrollment/enrollmentOf'
import { sendSnakeCase } from '../enrollment/sendSnakeCase'
import { namesOf } from '../people'
import type { Subject } from '../server/Subject'
import { makePdf } from '../webPages/makePdf'

/** The order with which an applicant goes to a lab. */
export const labOptions: Subject = {
  start: (app, context) => {
    app.get('/api/v1/lab_options', async (request, reply) => {
      enrollmentOf(context.callerOf(request))
      const answer: LabOptions = {
        labOptions: [
          { optionId: LAB_ORDER_OPTION, formUrl: `${context.outsideUrl}/sites/labs.example/order` },
        ],
      }
      return sendSnakeCase(reply, answer)
    })
    app.get(`/api/v1/lab_options/${LAB_ORDER_OPTION}/requisition`, async (request, reply) => {
      const person = context.callerOf(request)
      enrollmentOf(person)
      return reply.type('application/pdf').send(makePdf(`Lab order: ${namesOf(person).join(' ')}`))
    })
  },
}
