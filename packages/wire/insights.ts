// Messages to a patient about their own data, and what patients think of what they are shown. All of it goes by GraphQL.

type Text = string | null

export interface InsightAction {
  patientActionId: string
  title: Text
  details: Text
  /** Where in the app it is shown. */
  location: Text
  defaultDaysActive: number | null
  category: Text
  iconUrl: Text
  /** A path or an address. */
  ctaLink: Text
  ctaLabel: Text
  createdOnUtc: Text
  updatedOnUtc: Text
  type: Text
  actionContentId: Text
  startDateUtc: Text
  endDateUtc: Text
}

/** Query GetInsightsActions */
export interface InsightsActionsData {
  actions: { insightsActions: InsightAction[] | null } | null
}

export interface EndPatientActionInput {
  zeltoId: string | null
  patientActionId: string
  startDateUtc: Text
  endDateUtc: string
}

/** Mutation EndAction */
export interface EndActionData {
  endAction: { patientActionId: Text; endDateUtc: Text } | null
}

/** Mutation SubmitUserFeedback */
export interface UserFeedbackData {
  submitUserFeedback: { ok: boolean | null } | null
}
