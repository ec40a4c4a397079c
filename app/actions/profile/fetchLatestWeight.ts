/*
 * Sends a GET request through the shared `load` and passes `latest_weight` from the answer to the
 * store, with `isRecord` as the check of the answer.
 */
import { isRecord } from '@zelto/utils/values'
import { type LatestWeightAnswer } from '@zelto/wire/readings'
import { WEIGHT_API_ENDPOINT } from '../../api/endpoints'
import { receiveLatestWeight } from '../../store/creators/user'
import { load } from '../load'

/** Loads the weight that the patient has measured last. */
export const fetchLatestWeight = () =>
  load({
    run: api => api.get<LatestWeightAnswer>(WEIGHT_API_ENDPOINT, isRecord),
    success: ({ latest_weight }) => receiveLatestWeight(latest_weight),
  })
