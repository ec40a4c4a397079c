import { type MessageDescriptor } from '@zelto/translations/message'

/** One step that the care team has assigned, or that the treatment journey has. */
export interface SingleAction {
  id: string
  contentId: string
  /** What the back end calls it. Absent for a step of a series whose turn hasn't come. */
  backendId?: string
  /** The kind of content: "video", "article", "tip", "quiz" or "task". */
  actionType?: string
  /** How it is completed: "checkmark" or "questionnaire". */
  type?: string
  title: MessageDescriptor
  /** In minutes. */
  timeToComplete?: number
  whatDetails?: MessageDescriptor
  whenDetails?: MessageDescriptor
  createdAt?: Date
  updatedAt?: Date
  /** Present once it is complete. */
  endDate?: Date
  ctaLink?: string
  ctaLabel?: MessageDescriptor
  calloutText?: MessageDescriptor
  disableManualCompletion?: boolean
  slug?: string
  /** The label for looking at it again, if `reviewEnabled`. */
  reviewText?: MessageDescriptor
  reviewEnabled?: boolean
}

/** A course that the patient is taking. */
export interface ActionSeries {
  id: string
  /** That of its content, which the treatment journey knows it by. */
  backendId: string
  title: MessageDescriptor
  /** In the order of the course. */
  actions: SingleAction[]
}

export type ActionListEntry =
  | { singleAction: SingleAction; actionSeries?: undefined }
  | { actionSeries: ActionSeries; singleAction?: undefined }

export const actionsOf = ({ singleAction, actionSeries }: ActionListEntry): SingleAction[] =>
  singleAction ? [singleAction] : actionSeries.actions
