// What phones and browsers have in common.

export * from './BloodMeterRecord'
export * from './BloodMeterRecordValue'
export * from './codes'
export * from './Device'
export * from './DynamicValue'
export * from './events'
export * from './getRecordsWithCalculatedGKI'
export type * from './types'
