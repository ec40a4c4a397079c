import type { Say } from '../language'
import type { SamplePicture } from '../server/pictures'
import { adaptToTheTreatment } from './stages/adaptToTheTreatment'
import { establishYourZeltoLifestyle } from './stages/establishYourZeltoLifestyle'
import { getSetUp } from './stages/getSetUp'
import { prepareForDietaryChanges } from './stages/prepareForDietaryChanges'
import { recalibrateYourCarePlan } from './stages/recalibrateYourCarePlan'
import { strengthenRoviviyHabits } from './stages/strengthenRoviviyHabits'
import { thriveOnYourZeltoLifestyle } from './stages/thriveOnYourZeltoLifestyle'

/** What the care team has written about a step. Everything but the title can be absent. */
export interface ActionContent {
  id: string
  title: string
  contentType: 'video' | 'article' | 'tip' | 'quiz' | 'task'
  minutes?: number
  what?: string
  when?: string
  link?: string
  label?: string
  /** Whether it can be looked at again once it is done. */
  canReview?: boolean
  reviewLabel?: string
}

export interface CourseContent {
  id: string
  title: string
  description?: string
  icon: 'video' | 'activity' | 'course' | 'article' | 'tip' | 'quiz' | 'task'
  picture?: SamplePicture
  actions: ActionContent[]
}

export interface StageContent {
  /** The app chooses the drawing of a stage by its slug. */
  slug: string
  title: string
  description?: string
  /** How long it usually takes. */
  timeline?: string
  courses: CourseContent[]
}

/** The stages of the treatment journey, in order. */
export const makeJourney = (say: Say): StageContent[] => [
  getSetUp(say),
  prepareForDietaryChanges(say),
  adaptToTheTreatment(say),
  establishYourZeltoLifestyle(say),
  strengthenRoviviyHabits(say),
  recalibrateYourCarePlan(say),
  thriveOnYourZeltoLifestyle(say),
]
