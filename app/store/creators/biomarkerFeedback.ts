/*
 * Builds the actions that load the feedback on readings, and those that pick and clear answers in
 * the ketone form.
 */
import { type BiomarkerFeedbackItem } from '@zelto/wire/readings'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

export const getBiomarkerFeedbackRequest = creator(ActionType.GET_BIOMARKER_FEEDBACK_REQUEST)
export const getBiomarkerFeedbackSuccess = creator(
  ActionType.GET_BIOMARKER_FEEDBACK_SUCCESS,
  (feedback: BiomarkerFeedbackItem[]) => ({ feedback }),
)
/**
 * Carries only the error text, so a reducer gets no feedback items with it.
 */
export const getBiomarkerFeedbackFailure = creator(
  ActionType.GET_BIOMARKER_FEEDBACK_FAILURE,
  (error: string) => ({ error }),
)

/** Selects an answer to the question in the ketone form, or takes it back. */
export const selectTroubleshootingOption = creator(
  ActionType.TOGGLE_TROUBLESHOOTING_OPTION,
  (value: string) => ({ value }),
)
/**
 * Takes no value: it is for all selected answers at once.
 */
export const clearTroubleshootingOptions = creator(ActionType.CLEAR_TROUBLESHOOTING_OPTIONS)
