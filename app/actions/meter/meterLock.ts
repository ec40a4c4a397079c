/** One use of the meter, from the search for it to its end. */
export interface MeterUse {
  /** Set as soon as the meter was told to disconnect. */
  isEnding: boolean
}

// The meter serves one use at a time. The others wait for their turn.
let current: MeterUse | undefined
const waiting: ((use: MeterUse) => void)[] = []

const begin = () => {
  current = { isEnding: false }
  return current
}

/** Waits until the meter is free, and takes it. */
export const takeMeter = () =>
  new Promise<MeterUse>(resolve => {
    if (current) waiting.push(resolve)
    else resolve(begin())
  })

/** The current use. If the meter is free, takes it. */
export const currentMeterUse = () => current ?? begin()

export const isMeterUsedBy = (use: MeterUse) => use === current && !use.isEnding

/** Frees the meter, if this use still has it. Gives whether it had. */
export const freeMeter = (use: MeterUse) => {
  if (use !== current) return false
  current = undefined
  waiting.shift()?.(begin())
  return true
}
