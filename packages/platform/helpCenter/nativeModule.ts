import { requireOptionalNativeModule } from 'expo'
import type { CreateRequest, HelpCenterSettings, HelpCenterUser } from './types'

interface HelpCenterModule {
  start: (settings: HelpCenterSettings) => Promise<void>
  /** The module remembers the person even when the app is closed, until it gets another one or null. */
  identify: (user: HelpCenterUser | null) => Promise<void>
  createRequest: CreateRequest
}

/** Returns the native module of the help centre, or null in builds without it. */
export const nativeModule = () => requireOptionalNativeModule<HelpCenterModule>('HelpCenter')
