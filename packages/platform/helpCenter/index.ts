import { captureException } from '../crashReporter'
import { nativeModule } from './nativeModule'
import type { HelpCenterSettings, HelpSeeker } from './types'

const reported = (done?: Promise<void>) => void done?.catch(captureException)

export const startHelpCenter = (settings: HelpCenterSettings) => reported(nativeModule()?.start(settings))

/** Without a person nobody is known there any more. */
export const identifyHelpCenterUser = (person?: HelpSeeker) =>
  reported(nativeModule()?.identify(person ?? null))
