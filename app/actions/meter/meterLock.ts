import { type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'

/** One use of the meter, from the search for it to its end. */
export interface MeterUse {
  /** Set as soon as the meter was told to disconnect. */
  isEnding: boolean
  /** Gets what the meter tells, in place of the usual handlers. */
  listener?: (event: MeterEvent, payload: MeterEventPayload) => void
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

/** Frees the meter, unless another use has it by now. Gives whether it did. */
export const freeMeter = (use: MeterUse) => {
  if (use !== running) return false
  running = undefined
  waiting.shift()?.(begin())
  return true
}
