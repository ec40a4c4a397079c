import { browserMeter } from './browserMeter'

export * from './codes'
export * from './events'
export type * from './types'

export const { DeviceManager } = browserMeter

export const isSimulated: boolean = true
