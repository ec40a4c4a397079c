/*
 * In a browser the answer is always that no update is running.
 */
import type { GetRunningUpdate } from './types'

export const getRunningUpdate: GetRunningUpdate = async () => undefined
