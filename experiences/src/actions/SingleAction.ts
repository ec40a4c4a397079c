import { type MessageDescriptor } from '@zelto/translations/message'

/**
 * An action of the patient, such as reading an article: one that the care team has assigned, or one of the treatment journey.
 */
export interface SingleAction {
  /** Unique within the app, and the same for an assigned action and for that action in the treatment journey. */
  id: string
  /** The id of the content that describes the action. */
  contentId: string
  /** The id of the assigned action in the back end. A step of a series has none before its turn comes. */
  backendId?: string
  /** The kind of content: "video", "article", "tip", "quiz" or "task". */
  actionType?: string
  /** What completes the action: "checkmark" (a press on "Done") or "questionnaire" (its answers). */
  type?: string
  title: MessageDescriptor
  /** In minutes. */
  timeToComplete?: number
  whatDetails?: MessageDescriptor
  whenDetails?: MessageDescriptor
  createdAt?: Date
  updatedAt?: Date
  /** Present once the action is complete. */
  endDate?: Date
  /** What the action is about: a path of the app, a URL, or the id of a questionnaire. "cta" stands for call to action. */
  ctaLink?: string
  ctaLabel?: MessageDescriptor
  /** A short note below the buttons. */
  calloutText?: MessageDescriptor
  /** Whether the patient can't press "Done": something else completes the action. */
  disableManualCompletion?: boolean
  slug?: string
  /** Whether the patient can open the action again once it is complete … */
  reviewEnabled?: boolean
  /** … and the label of the button for that. */
  reviewText?: MessageDescriptor
}

/**
 * A series of actions that the care team has assigned. Patients know it as a course, and complete its steps in their order.
 */
export interface ActionSeries {
  id: string
  /** The id of the series' content, which the same series has in the treatment journey. */
  backendId: string
  title: MessageDescriptor
  actions: SingleAction[]
}

/** An entry in the list of assigned actions: an action on its own, or a series. */
export type ActionListEntry =
  | { singleAction: SingleAction; actionSeries?: undefined }
  | { actionSeries: ActionSeries; singleAction?: undefined }

export const actionsOf = ({ singleAction, actionSeries }: ActionListEntry): SingleAction[] =>
  singleAction ? [singleAction] : actionSeries.actions
