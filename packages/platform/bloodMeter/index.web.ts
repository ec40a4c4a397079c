import { browserMeter } from './browserMeter'

export * from './shared'

export const { DeviceManager } = browserMeter

export const isSimulated: boolean = true
