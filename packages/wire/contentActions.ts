// The steps that the care team assigns, and the treatment journey that they are taken from. All of it comes by GraphQL.

type Text = string | null

/** Fields that a step has both as assigned and as content of the journey. */
interface ActionTexts {
  title: Text
  minutesToComplete?: number | null
  whatDetails?: Text
  /** A path, an address, or the id of a questionnaire. */
  ctaLink?: Text
  ctaLabel?: Text
  /** "video", "article", "tip", "quiz" or "task". */
  contentType?: Text
  slug?: Text
}

export interface AssignedAction extends ActionTexts {
  /** Null for a step of a series whose turn hasn't come. */
  patientActionId?: Text
  actionContentId: string
  /** "checkmark" or "questionnaire". */
  type?: Text
  whenDetails?: Text
  calloutText?: Text
  disableManualCompletion?: boolean | null
  createdOnUtc?: Text
  updatedOnUtc?: Text
  /** Once it is done. */
  endDateUtc?: Text
}

export interface AssignedSeries {
  patientSeriesId: string
  seriesContentId: string
  title: Text
  oneTimeActions: AssignedAction[] | null
}

/** Query GetAllActions, of the action cards */
export interface AllActionsData {
  seriesList: AssignedSeries[] | null
  actions: { oneTimeActions: AssignedAction[] | null } | null
}

/** Query GetAllActions, of the enrollment */
export interface ActionIdsData {
  actions: { oneTimeActions: Pick<AssignedAction, 'patientActionId'>[] | null } | null
}

/** Mutation AssignAction */
export interface AssignActionData {
  assignAction: Pick<AssignedAction, 'patientActionId'> | null
}

/** Mutation AssignSeries */
export interface AssignSeriesData {
  assignSeries: {
    series: { zeltoId: Text; statusCode: number | null; statusReason: Text; seriesContentId: Text }[] | null
  } | null
}

/** Mutation markAction */
export interface MarkActionData {
  markAction: {
    /** Whether a new habit was assigned with it. */
    hasNewHabitualAction: boolean | null
    /** The id of the next step of the series. */
    patientActionId: Text
  } | null
}

/** Query GetAllActions, of the treatment journey. Only the ids of the journeys are used, in their order. */
export interface JourneySetData {
  journeySetsContent: { id: string; journeys: { id: string }[] | null }[] | null
}

export interface JourneyAction extends ActionTexts {
  id: string
  enableRereview?: boolean | null
  rereviewLabel?: Text
}

export interface JourneySeries {
  id: string
  title: Text
  description?: Text
  typeOfIcon?: Text
  imageUrl?: Text
  slug?: Text
  actions: JourneyAction[] | null
}

export interface JourneyStage {
  id: string
  title: Text
  slug: Text
  description?: Text
  timelineDescription?: Text
  iconImageUrl?: Text
  series: JourneySeries[] | null
}

/** Query GetJourneysContent */
export interface JourneysContentData {
  journeysContent: JourneyStage[] | null
}
