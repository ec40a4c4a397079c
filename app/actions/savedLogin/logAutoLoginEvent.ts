import { getCommonProperties, logAuthEvent } from '../../analytics/events'

/** Logs an event of the automatic login for the analytics. */
export const logAutoLoginEvent = (name: string, properties?: Record<string, unknown>) =>
  logAuthEvent(name, { ...getCommonProperties('auto_login'), ...properties })
