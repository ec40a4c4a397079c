import type { ActionListSettingAnswer, UserSetting } from '@zelto/wire/userSettings'
import { personData } from '../personData'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'

const ACTION_LIST = '/api/v1/user/patient_system_properties/action_list_notifications_enabled'

const settingsOf = personData((): UserSetting[] => [
  { name: 'notification:community:like', value: 'enabled' },
  { name: 'notification:community:comment', value: 'enabled' },
  { name: 'notification:community:activity', value: 'disabled' },
  { name: 'notification:community:peer_group_post', value: 'enabled' },
])
// Until somebody changes it, it isn't stored.
const actionListOf = personData((): ActionListSettingAnswer => ({}))

/** Which notifications a person wants. */
export const userSettings: Subject = {
  start: (app, { callerOf }) => {
    app.get('/api/v1/user_settings', async request => settingsOf(callerOf(request)))
    app.post('/api/v1/user_settings', async (request, reply) => {
      const { name, value } = (request.body ?? {}) as Partial<UserSetting>
      const setting = settingsOf(callerOf(request)).find(each => each.name === name)
      if (!setting) throw new Refusal(404, 'There is no such setting.')
      if (value !== 'enabled' && value !== 'disabled') throw new Refusal(422, 'A value is missing.')
      setting.value = value
      return reply.code(204).send()
    })

    app.get(ACTION_LIST, async request => actionListOf(callerOf(request)))
    app.put(ACTION_LIST, async (request, reply) => {
      const { action_list_notifications_enabled: isEnabled } = (request.body ?? {}) as ActionListSettingAnswer
      if (typeof isEnabled !== 'boolean') throw new Refusal(422, 'A value is missing.')
      actionListOf(callerOf(request)).action_list_notifications_enabled = isEnabled
      return reply.code(204).send()
    })
  },
}
