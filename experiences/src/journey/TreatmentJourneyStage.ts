import { type MessageDescriptor } from '@zelto/translations/message'
import { type SingleAction } from '../actions/SingleAction'

/**
 * A course of the treatment journey. How far the patient has come stands in its actions: those with an `endDate` are
 * complete, one with only a `backendId` is the current one, and the others haven't been reached.
 */
export interface TreatmentJourneySeries {
  /** That of its content, which an assigned series has too. */
  backendId: string
  /** The kind of content: "video", "activity", "course", "article", "tip" or "quiz". */
  seriesType?: string
  picture?: string
  slug?: string
  title: MessageDescriptor
  description?: MessageDescriptor
  actions: SingleAction[]
}

export interface TreatmentJourneyStage {
  id: string
  slug: string
  title: MessageDescriptor
  /** The address of its picture, which also names the drawing that the app has for it. */
  picture?: string
  timeToComplete?: MessageDescriptor
  description: MessageDescriptor
  series: TreatmentJourneySeries[]
}
