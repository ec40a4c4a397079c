import { browserMeter } from '../bloodMeter/simulated/browserMeter'

/** Simulated together with the blood meter: `simulatedMeter.setBluetooth(false)` in the console turns it off. */
export const { bluetooth } = browserMeter
