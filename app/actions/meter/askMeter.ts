import { DeviceManager, type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { type MeterUse } from './meterUse'

interface Command {
  send: () => void
  /** The event that brings the answer. */
  answer: MeterEvent
  /** What its failure is called. iPhones only say that the last command has failed. */
  error?: MeterEvent
}

const readError = 'readNewRecordsError'

/** All that a connected meter is asked for. */
const COMMANDS = {
  // Without a name for its failure: an iPhone ends its search at the same moment, and nobody knows which of them has failed.
  serialNumber: { send: () => DeviceManager.readSerialNumber(), answer: 'serialNumberRead' },
  recordsCount: {
    send: () => DeviceManager.readRecordsCount(false),
    answer: 'recordsCountRead',
    error: 'readRecordsCountError',
  },
  newRecords: { send: () => DeviceManager.readRecords(true, false), answer: 'recordsRead', error: readError },
  allRecords: {
    send: () => DeviceManager.readRecords(false, false),
    answer: 'recordsRead',
    error: readError,
  },
  clock: { send: () => DeviceManager.setTime(Date.now()), answer: 'timeSet', error: 'timeSetError' },
  deletion: {
    send: () => DeviceManager.deleteRecords(),
    answer: 'recordsDeleted',
    error: 'deleteRecordsError',
  },
} satisfies Record<string, Command>

/** The events that bring answers. */
export const ANSWERS = new Set(Object.values(COMMANDS).map(({ answer }) => answer))

/** What the meter was asked last, until whoever has asked goes on. */
export interface OpenQuestion {
  command: Command
  /** Without the answer, whoever has asked can't go on. Otherwise they may get 'none'. */
  isNeeded: boolean
  resolve: (answer: MeterEventPayload | 'none') => void
}

const ask = (use: MeterUse, name: keyof typeof COMMANDS, isNeeded: boolean) =>
  new Promise<MeterEventPayload | 'none'>(resolve => {
    if (use.isEnding) return
    const command: Command = COMMANDS[name]
    use.question = { command, isNeeded, resolve }
    command.send()
  }).finally(() => {
    use.question = undefined
  })

/**
 * Gives the meter's answer to a command. If the meter fails or the person leaves, the promise stays pending for ever, so the
 * lines after `await askMeter(…)` never run.
 */
export const askMeter = (use: MeterUse, name: keyof typeof COMMANDS) =>
  ask(use, name, true) as Promise<MeterEventPayload>

/**
 * The same for what can be done without: gives 'none' if the meter fails, or says nothing within the time. If the person
 * leaves, this promise stays pending, too.
 */
export const askMeterIfPossible = (use: MeterUse, name: keyof typeof COMMANDS, limitMs: number) => {
  const answer = ask(use, name, false)
  const { question } = use
  setTimeout(() => use.question === question && goOnWithoutAnswer(use), limitMs)
  return answer.catch((error: unknown) => {
    captureException(error)
    return 'none' as const
  })
}

/** Brings an event to whoever waits for it. Nobody else needs it: some phones tell everything twice. */
export const answerQuestion = ({ question }: MeterUse, event: MeterEvent, payload: MeterEventPayload) => {
  if (question?.command.answer === event) question.resolve(payload)
}

/** After a failure. Gives false if nobody has asked, or if they need the answer. */
export const goOnWithoutAnswer = ({ question, isEnding }: MeterUse) => {
  if (!question || question.isNeeded || isEnding) return false
  question.resolve('none')
  return true
}
