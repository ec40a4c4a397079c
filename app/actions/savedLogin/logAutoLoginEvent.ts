import { getCommonProperties, logAuthEvent } from '../../analytics/events'

export const logAutoLoginEvent = (name: string, properties?: Record<string, unknown>) =>
  logAuthEvent(name, { ...getCommonProperties('auto_login'), ...properties })
