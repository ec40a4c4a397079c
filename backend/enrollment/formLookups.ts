import type { Feature } from '../server/Feature'
import { checkAddress } from './addresses'
import { findPhysicians } from './physicians'
import { sendSnakeCase } from './sendSnakeCase'

/** Searches that some form fields send while a person types. They need a session, but return the same to everybody. */
export const formLookups: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.post('/api/v1/address-validation', async request => {
      requirePerson(request)
      return checkAddress(request.body)
    })
    app.get('/api/v1/physicians', async (request, reply) => {
      requirePerson(request)
      return sendSnakeCase(reply, findPhysicians(request.query))
    })
  },
}
