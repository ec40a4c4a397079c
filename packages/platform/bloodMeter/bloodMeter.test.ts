import { createDeviceManager } from './createDeviceManager'
import type { MeterEvent } from './events'
import { type BloodMeterRecord, BloodMeterRecordValue, getRecordsWithCalculatedGKI } from './shared'
import type * as shared from './shared'
import type { MeterCommands, MeterEventPayload, UnitName } from './shared'
import { createSimulatedMeter } from './simulated/createSimulatedMeter'

describe.each([
  ['ios', ['glucoseGKI', 'glucoseQualityControl', 'hemoglobin'], 'mg/dL', 'pre', 1_780_000_000_000],
  ['android', ['ketone', 'glucoseGKI', undefined], 'mmol/L', 'general', 1_780_000_000],
])('on %s', (platform, samples, unit, prandialType, timestamp) => {
  const load = () => {
    let loaded!: typeof shared
    jest.isolateModules(() => {
      jest.doMock('../name', () => ({ isIOS: () => platform === 'ios' }))
      loaded = require('./shared')
    })
    return loaded
  }

  test('the same codes mean what this platform says', () => {
    const { BloodMeterRecord: Record, BloodMeterSample } = load()
    expect([1, 2, 11].map(code => BloodMeterSample.fromCode(code).name)).toEqual(samples)
    const value = { value: 5, initialUnitCode: 0, isInfinity: false }
    const raw = { sampleCode: 0, timestamp: 1_780_000_000, prandialCode: 0, value }
    const record = Record.fromNative(raw)
    expect(record).toMatchObject({ sampleType: 'glucose', prandialType, timestamp })
    expect(Record.getUnit(record)).toBe(unit)
  })
})

test('the clock is set in whole seconds, and only new readings are read without being told otherwise', () => {
  const [setTime, readNewRecords, readRecords] = [jest.fn(), jest.fn(), jest.fn()]
  const manager = createDeviceManager({ setTime, readNewRecords, readRecords }, { addListener: jest.fn() })
  manager.setTime(12_999)
  manager.readRecords()
  expect(setTime).toHaveBeenCalledWith(12)
  expect(readNewRecords).toHaveBeenCalledWith(false)
  expect(readRecords).not.toHaveBeenCalled()
})

describe('the index of glucose and ketones', () => {
  const MINUTE = 60_000
  const reading = (sampleType: string, value: number, timestamp: number): BloodMeterRecord => {
    const unit: UnitName = sampleType === 'glucose' ? 'mg/dL' : 'mmol/L'
    return { sampleType, timestamp, value: BloodMeterRecordValue.fromValueAndUnit(value, unit) }
  }
  const indexes = (records: BloodMeterRecord[]) =>
    getRecordsWithCalculatedGKI(records)
      .filter(({ sampleType }) => sampleType === 'GKI')
      .map(({ timestamp, value }) => [timestamp, value.value])

  test.each([
    ['4 minutes apart', [reading('ketone', 1, 4 * MINUTE), reading('glucose', 90, 0)], [[4 * MINUTE, 5]]],
    [
      'just 5 minutes apart',
      [reading('glucose', 90, 0), reading('ketone', 1, 5 * MINUTE)],
      [[5 * MINUTE, 5]],
    ],
    ['a moment more apart', [reading('glucose', 90, 0), reading('ketone', 1, 5 * MINUTE + 1)], []],
    ['of one kind', [reading('glucose', 90, 0), reading('glucose', 99, 1)], []],
    [
      'each in one pair only',
      [reading('glucose', 90, 0), reading('ketone', 1, 1), reading('glucose', 99, 2)],
      [[1, 5]],
    ],
  ])('readings %s', (_, records, expected) => expect(indexes(records)).toEqual(expected))
})

describe('the simulated meter', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  /** Opens the page: only what is in the storage is left of the former one. */
  const open = (stored: Map<string, string>) => {
    const meter = createSimulatedMeter({
      getItem: key => stored.get(key) ?? null,
      setItem: (key, value) => stored.set(key, value),
    })
    const ask = (event: MeterEvent, command: (manager: MeterCommands) => void, waitMs = 1000) => {
      let answer: MeterEventPayload | undefined
      const subscription = meter.DeviceManager.on(event, payload => {
        answer = payload
      })
      command(meter.DeviceManager)
      jest.advanceTimersByTime(waitMs)
      subscription.remove()
      return answer
    }
    const connect = (...identifiers: string[]) =>
      ask('deviceConnected', manager => manager.startConnecting(10_000, identifiers))?.deviceIdentifier
    const readNew = () =>
      ask('recordsRead', manager => manager.readRecords())?.records?.map(({ value }) => value.value)
    return { ...meter.controls, ask, connect, readNew }
  }

  test('gives each new reading once, also after a reload, until it is told to give them again', () => {
    const stored = new Map<string, string>()
    const first = open(stored)
    const identifier = first.connect()
    expect(first.readNew()).toHaveLength(40)
    first.takeReading(101)
    first.takeReading(1.4, 'ketone')
    expect(first.readNew()).toEqual([1.4, 101])

    const reloaded = open(stored)
    expect(reloaded.connect(identifier!)).toBe(identifier)
    expect(reloaded.readNew()).toEqual([])
    reloaded.takeReading(102)
    reloaded.setRecordCount(950)
    expect(reloaded.readNew()).toEqual([102])
    reloaded.markAllAsNew()
    expect(reloaded.readNew()).toHaveLength(950)
  })

  test('ends a search by an error once the time is over, if the wanted meter is not there', () => {
    const meter = open(new Map())
    const identifier = meter.connect()!
    const search = (waitMs: number) =>
      meter.ask('connectionError', manager => manager.startConnecting(10_000, [identifier]), waitMs)
    meter.setInRange(false)
    expect(search(9999)).toBeUndefined()
    expect(search(10_000)).toBeDefined()
    meter.setInRange(true)
    meter.replaceMeter()
    expect(search(10_000)).toBeDefined()
    expect(meter.connect()).not.toBe(identifier)
  })

  test('fails at one command, and keeps its readings for the next', () => {
    const meter = open(new Map())
    meter.connect()
    meter.failNextCommand()
    expect(meter.ask('readNewRecordsError', manager => manager.readRecords())).toBeDefined()
    expect(meter.readNew()).toHaveLength(40)
  })
})
