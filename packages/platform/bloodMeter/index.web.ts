import { browserMeter } from './simulated/browserMeter'

export * from './shared'

/** Sends commands to a simulated blood meter, since browsers can't connect to a real one. */
export const { DeviceManager } = browserMeter

/** Whether readings of the meter are made up. */
export const isSimulated: boolean = true
