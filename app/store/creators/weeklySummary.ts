/*
 * Builds the actions for loading the weekly summary.
 */
import { type WeeklySummaryAnswer } from '@zelto/wire/weeklySummary'
import { ActionType } from '../actionTypes'
import { setter } from '../creator'

/**
 * Takes a boolean although the type is a request: true when loading starts, false when it is over.
 */
export const setWeeklySummaryIsLoading = setter<boolean>(ActionType.GET_WEEKLY_SUMMARY_REQUEST)
export const getWeeklySummarySuccess = setter<WeeklySummaryAnswer>(ActionType.GET_WEEKLY_SUMMARY_SUCCESS)
/** The payload is the text to show. */
export const getWeeklySummaryFailure = setter<string>(ActionType.GET_WEEKLY_SUMMARY_FAILURE)
