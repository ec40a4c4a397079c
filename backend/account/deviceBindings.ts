import type {
  DeviceBindingAnswer,
  DeviceBindingRequest,
  DeviceUnbindingRequest,
} from '@zelto/wire/deviceBinding'
import type { Person } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'

const PATH = '/api/v1/user_channels/device_bindings'

/** Which devices would get whose notifications. */
export const deviceBindings: Subject = {
  start: (app, { callerOf }) => {
    const owners = new Map<unknown, Person>()

    app.post(PATH, async (request): Promise<DeviceBindingAnswer> => {
      const person = callerOf(request)
      const { token, platform_type } = (request.body ?? {}) as Partial<DeviceBindingRequest>
      if (!token || !platform_type) throw new Refusal(422, 'A token and a platform are needed.')
      owners.set(token, person)
      return {
        channel: { address: token, channel_type: platform_type, date_updated: new Date().toISOString() },
      }
    })
    app.delete(PATH, async (request, reply) => {
      const person = callerOf(request)
      const { token } = (request.body ?? {}) as Partial<DeviceUnbindingRequest>
      if (owners.get(token) !== person) throw new Refusal(404, 'This device gets no notifications.')
      owners.delete(token)
      return reply.code(204).send()
    })
  },
}
