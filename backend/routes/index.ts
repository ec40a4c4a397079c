import type { Subject } from '../Subject'
import { account } from './account'
import { deviceBindings } from './deviceBindings'
import { flags } from './flags'
import { goal } from './goal'
import { profile } from './profile'
import { session } from './session'
import { supplies } from './supplies'

export const subjects: Subject[] = [session, account, deviceBindings, flags, profile, supplies, goal]
