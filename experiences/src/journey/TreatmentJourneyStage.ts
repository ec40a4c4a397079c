import { type MessageDescriptor } from '@zelto/translations/message'
import { type SingleAction } from '../actions/SingleAction'

/**
 * A series of the treatment journey, which patients know as a course. Its actions say how far the patient has come, once
 * `markJourneyProgress` has marked them: see `getActionProgress`.
 */
export interface TreatmentJourneySeries {
  /** The id of the series' content. A series that the care team has assigned has the same one. */
  backendId: string
  /** The kind of content: "video", "activity", "course", "article", "tip" or "quiz". */
  seriesType?: string
  picture?: string
  slug?: string
  title: MessageDescriptor
  description?: MessageDescriptor
  actions: SingleAction[]
}

/** A stage of the treatment journey, such as "Get set up". Patients go through the stages in their order. */
export interface TreatmentJourneyStage {
  id: string
  slug: string
  title: MessageDescriptor
  /** The URL of the stage's picture. For some stages the app has a drawing of its own: see `getIconFromUrl`. */
  picture?: string
  timeToComplete?: MessageDescriptor
  description: MessageDescriptor
  series: TreatmentJourneySeries[]
}
