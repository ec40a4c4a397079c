import { browserMeter } from '../bloodMeter/browserMeter'

/** Simulated, like the blood meter: `simulatedMeter.setBluetooth(false)` turns it off. */
export const { bluetooth } = browserMeter
