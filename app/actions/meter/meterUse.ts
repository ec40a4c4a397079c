import { type OpenQuestion } from './askMeter'

/** One use of the meter, from the search for it until it is disconnected. */
export interface MeterUse {
  /** The meter was told to disconnect. What it says from now on is dropped: by then somebody else may have logged in. */
  isEnding: boolean
  /** What the meter was asked last, until it answers. */
  question?: OpenQuestion
}

// The meter serves one use at a time. The others wait for their turn.
let running: MeterUse | undefined
const waiting: ((use: MeterUse) => void)[] = []

const begin = () => {
  running = { isEnding: false }
  return running
}

/** Waits until the meter is free, and takes it. */
export const takeMeter = () =>
  new Promise<MeterUse>(resolve => {
    if (running) waiting.push(resolve)
    else resolve(begin())
  })

export const runningMeterUse = () => running

/** Lets the next use begin. Gives false if this one had already ended. */
export const freeMeter = (use: MeterUse) => {
  if (use !== running) return false
  running = undefined
  waiting.shift()?.(begin())
  return true
}
