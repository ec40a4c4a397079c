/** GET /api/v1/user_settings?type=preference gives a list of them, POST /api/v1/user_settings changes one. */
export interface UserSetting {
  name: string
  value: 'enabled' | 'disabled'
}

/** GET and PUT /api/v1/user/patient_system_properties/action_list_notifications_enabled */
export interface ActionListSettingAnswer {
  action_list_notifications_enabled?: boolean
}
