import type { Subject } from '../Subject'
import { flags } from './flags'
import { goal } from './goal'
import { profile } from './profile'
import { session } from './session'

export const subjects: Subject[] = [session, flags, profile, goal]
