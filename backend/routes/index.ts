import type { Subject } from '../Subject'
import { flags } from './flags'
import { goal } from './goal'
import { profile } from './profile'
import { session } from './session'
import { supplies } from './supplies'

export const subjects: Subject[] = [session, flags, profile, supplies, goal]
