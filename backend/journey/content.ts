import type { Say } from '../language'
import type { SamplePicture } from '../server/pictures'
import { adaptToTheTreatment } from './stages/adaptToTheTreatment'
import { establishYourZeltoLifestyle } from './stages/establishYourZeltoLifestyle'
import { getSetUp } from './stages/getSetUp'
import { prepareForDietaryChanges } from './stages/prepareForDietaryChanges'
import { recalibrateYourCarePlan } from './stages/recalibrateYourCarePlan'
import { strengthenRoviviyHabits } from './stages/strengthenRoviviyHabits'
import { thriveOnYourZeltoLifestyle } from './stages/thriveOnYourZeltoLifestyle'

/** What the care team has written about an action. */
export interface ActionContent {
  id: string
  title: string
  contentType: 'video' | 'article' | 'tip' | 'quiz' | 'task'
  minutes?: number
  /** Today's cards show only one line of it, some 35 characters. */
  what?: string
  /** Only the details of an action have it, so it also tells what doesn't fit into that line. */
  when?: string
  link?: string
  label?: string
  /** Whether patients can open the action again after they have completed it. */
  canReview?: boolean
  reviewLabel?: string
}

/** Actions that patients complete one after the other. */
export interface SeriesContent {
  id: string
  title: string
  description?: string
  icon: 'video' | 'activity' | 'course' | 'article' | 'tip' | 'quiz' | 'task'
  picture?: SamplePicture
  actions: ActionContent[]
}

export interface StageContent {
  /** The app has a drawing for each stage, and finds it by the slug. */
  slug: string
  title: string
  description?: string
  /** How long the stage usually takes. */
  timeline?: string
  series: SeriesContent[]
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
