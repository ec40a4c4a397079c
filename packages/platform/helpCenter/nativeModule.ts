import { requireOptionalNativeModule } from 'expo'
import type { CreateRequest, HelpCenterSettings, HelpSeeker } from './types'

interface HelpCenter {
  start: (settings: HelpCenterSettings) => Promise<void>
  /** It keeps the person, also after the end of the app, until it gets another one or null. */
  identify: (person: HelpSeeker | null) => Promise<void>
  createRequest: CreateRequest
}

/** The help centre's own module, which some builds lack. */
export const nativeModule = () => requireOptionalNativeModule<HelpCenter>('HelpCenter')
