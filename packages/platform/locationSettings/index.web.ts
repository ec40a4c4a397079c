/*
 * Answers true at once, without asking the person anything.
 */
import type { TurnOnLocation } from './types'

export const turnOnLocation: TurnOnLocation = async () => true
