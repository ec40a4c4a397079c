/*
 * Builds the action that switches the app to another URL environment.
 */
import { ActionType } from '../actionTypes'
import { creator } from '../creator'
import { type UrlEnvironment } from '../urlEnvironments'

export const changeConfig = creator(ActionType.CHANGE_CONFIG, (urlEnvironment: UrlEnvironment) => ({
  urlEnvironment,
}))
