import type {
  DeviceBindingAnswer,
  DeviceBindingRequest,
  DeviceUnbindingRequest,
} from '@zelto/wire/deviceBinding'
import type { Person } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'

const PATH = '/api/v1/user_channels/device_bindings'

/** Remembers which person's notifications a real back end would send to which device. */
export const deviceBindings: Feature = {
  addRoutes: (app, { requirePerson }) => {
    const owners = new Map<unknown, Person>()

    app.post(PATH, async (request): Promise<DeviceBindingAnswer> => {
      const person = requirePerson(request)
      const { token, platform_type } = (request.body ?? {}) as Partial<DeviceBindingRequest>
      if (!token || !platform_type) throw new HttpError(422, 'A token and a platform are needed.')
      owners.set(token, person)
      return {
        channel: { address: token, channel_type: platform_type, date_updated: new Date().toISOString() },
      }
    })
    app.delete(PATH, async (request, reply) => {
      const person = requirePerson(request)
      const { token } = (request.body ?? {}) as Partial<DeviceUnbindingRequest>
      if (owners.get(token) !== person) throw new HttpError(404, 'This device gets no notifications.')
      owners.delete(token)
      return reply.code(204).send()
    })
  },
}
