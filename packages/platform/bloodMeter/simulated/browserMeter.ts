import { createSimulatedMeter } from './createSimulatedMeter'

/** The blood meter of the browser that the app runs in. */
export const browserMeter = createSimulatedMeter({
  getItem: key => localStorage.getItem(key),
  setItem: (key, value) => localStorage.setItem(key, value),
})

// Tests in a browser, and people who try the app there, can use the meter as `simulatedMeter` in the console.
Object.assign(globalThis, { simulatedMeter: browserMeter.controls })
