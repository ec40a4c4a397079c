import { ActionType } from '../actionTypes'
import { type UrlEnvironment } from '../urlEnvironments'

export const changeConfig = (urlEnvironment: UrlEnvironment) => ({
  type: ActionType.CHANGE_CONFIG,
  urlEnvironment,
})
