import type { Subject } from '../server/Subject'
import { checkAddress } from './addresses'
import { findPhysicians } from './physicians'
import { sendSnakeCase } from './sendSnakeCase'

/** What fields of a form ask for while somebody fills them in. */
export const formLookups: Subject = {
  start: (app, { callerOf }) => {
    app.post('/api/v1/address-validation', async request => {
      callerOf(request)
      return checkAddress(request.body)
    })
    app.get('/api/v1/physicians', async (request, reply) => {
      callerOf(request)
      return sendSnakeCase(reply, findPhysicians(request.query))
    })
  },
}
