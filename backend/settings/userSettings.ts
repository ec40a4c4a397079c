import type { ActionListSettingAnswer, UserSetting } from '@zelto/wire/userSettings'
import { perPerson } from '../perPerson'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'

const ACTION_LIST = '/api/v1/user/patient_system_properties/action_list_notifications_enabled'

const settingsOf = perPerson((): UserSetting[] => [
  { name: 'notification:community:like', value: 'enabled' },
  { name: 'notification:community:comment', value: 'enabled' },
  { name: 'notification:community:activity', value: 'disabled' },
  { name: 'notification:community:peer_group_post', value: 'enabled' },
])
/** Empty until the person changes the setting, like that of real patients. */
const actionListOf = perPerson((): ActionListSettingAnswer => ({}))

/** Which notifications a person wants. */
export const userSettings: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.get('/api/v1/user_settings', async request => settingsOf(requirePerson(request)))
    app.post('/api/v1/user_settings', async (request, reply) => {
      const { name, value } = (request.body ?? {}) as Partial<UserSetting>
      const setting = settingsOf(requirePerson(request)).find(each => each.name === name)
      if (!setting) throw new HttpError(404, 'There is no such setting.')
      if (value !== 'enabled' && value !== 'disabled') throw new HttpError(422, 'A value is missing.')
      setting.value = value
      return reply.code(204).send()
    })

    app.get(ACTION_LIST, async request => actionListOf(requirePerson(request)))
    app.put(ACTION_LIST, async (request, reply) => {
      const { action_list_notifications_enabled: isEnabled } = (request.body ?? {}) as ActionListSettingAnswer
      if (typeof isEnabled !== 'boolean') throw new HttpError(422, 'A value is missing.')
      actionListOf(requirePerson(request)).action_list_notifications_enabled = isEnabled
      return reply.code(204).send()
    })
  },
}
