import { DeviceManager, type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { type MeterUse } from './meterUse'

interface Command {
  send: () => void
  /** The event that brings the answer. */
  answer: MeterEvent
  /** The name of a failure, for phones that only say that some command has failed. */
  error?: MeterEvent
}

const readError = 'readNewRecordsError'

/** All that a connected meter is asked for. */
const COMMANDS = {
  // An iPhone ends its search at the same moment. If a command fails then, nobody knows which, so it has no name.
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

type CommandName = keyof typeof COMMANDS

/** What the meter was asked for last, until whoever has asked goes on. */
export interface OpenQuestion {
  command: Command
  resolve: (answer: MeterEventPayload) => void
  /** Only for an answer that its asker can do without. */
  goOnWithout?: () => void
}

const ask = (use: MeterUse, question: OpenQuestion) => {
  if (use.isEnding) return
  use.question = question
  question.command.send()
}

/**
 * Gives the meter's answer to a command. If the meter fails or the person leaves, no answer ever comes: the promise stays
 * pending, so nothing that follows it happens.
 */
export const askMeter = (use: MeterUse, name: CommandName) =>
  new Promise<MeterEventPayload>(resolve => ask(use, { command: COMMANDS[name], resolve })).finally(() => {
    use.question = undefined
  })

/**
 * The same for an answer that its asker can do without: gives 'none' if the meter fails, or says nothing within the time.
 * But if the person leaves, nothing follows here either.
 */
export const askMeterIfPossible = (use: MeterUse, name: CommandName, limitMs: number) =>
  new Promise<MeterEventPayload | 'none'>(resolve => {
    const question = { command: COMMANDS[name], resolve, goOnWithout: () => resolve('none') }
    setTimeout(() => use.question === question && goOnWithoutAnswer(use), limitMs)
    ask(use, question)
  })
    .catch((error: unknown) => {
      captureException(error)
      return 'none' as const
    })
    .finally(() => {
      use.question = undefined
    })

/** Brings an answer to its asker. What nobody has asked for is dropped: some phones tell everything twice. */
export const answerQuestion = ({ question }: MeterUse, event: MeterEvent, payload: MeterEventPayload) => {
  if (question?.command.answer === event) question.resolve(payload)
}

/** Gives false if there is no open question, or if its asker needs the answer. */
export const goOnWithoutAnswer = ({ question, isEnding }: MeterUse) => {
  if (!question?.goOnWithout || isEnding) return false
  question.goOnWithout()
  return true
}
