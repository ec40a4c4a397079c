/** Query questionnaire */
export interface FhirQuestionnaire {
  /** A FHIR questionnaire in which each primitive is a record with a `value`. */
  fhirJson: string
  /** Booleans are the texts "true" and "false". */
  initialAnswers: { linkId: string; answer: string | null }[] | null
}

/** Mutation createQuestionnaireResponse */
export interface QuestionnaireResponseData {
  /** The answered questionnaire, in the same form. */
  fhirJson: string
}
export interface QuestionnaireResponseAnswer {
  createQuestionnaireResponse: { id: string | null } | null
}
