import { createSimulatedMeter } from './createSimulatedMeter'

export const browserMeter = createSimulatedMeter({
  getItem: key => localStorage.getItem(key),
  setItem: (key, value) => localStorage.setItem(key, value),
})

/** For the journeys, and for whoever tries the app in a browser. */
Object.assign(globalThis, { simulatedMeter: browserMeter.controls })
