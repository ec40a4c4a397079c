import { type BiomarkerReading } from '@zelto/experiences/biomarkers/BiomarkerHeader'
import { MODAL_DISMISS_DURATION } from '@zelto/theme/animation'
import { isDeepEqual } from '@zelto/utils/values'
import { wait } from '@zelto/utils/wait'
import { type BiomarkerFeedbackItem } from '@zelto/wire/readings'
import { navigateToBiomarkerResponseModal, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { modalKindOf } from '../../navigation/modalTable'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'
import { BIOMETRICS_MESSAGES_MODAL_ID, GLUCOSE_GUIDANCE_MODAL_ID } from '../../navigation/screenIds'
import {
  dangerOf,
  isLow,
  isSameReading,
  keyOfGlucose,
  type KnownValue,
  knownValueOf,
} from '../../readings/KnownValue'
import { type QueuedReading } from '../../readings/QueuedReading'
import { getUnread } from '../../storage/unreadGuidance'
import { type AsyncAction } from '../../store/actions'
import { selectPersonId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { changeGuidance, showGuidance } from './showGuidance'
import { addResponse, type Change, removeResponse, setAnswer } from './unreadChanges'

/**
 * Notes that the programme has said nothing about a reading, or that the reading couldn't be sent. The app may then say by itself what
 * to do.
 */
export const noteMissingAnswer =
  (reading: QueuedReading, answer: 'nothing' | 'failed'): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    const value = knownValueOf(reading)
    if (!value) return
    changeGuidance(selectPersonId(getState()), setAnswer([value], answer))
    // The form of the reading may still be closing.
    await wait(MODAL_DISMISS_DURATION)
    await showGuidance()
  }

/** What the programme's response to a value counts as. Messages about low glucose may be praise, and not say what to do. */
const answerOf = (value: KnownValue, { location }: ResponseModalTarget): KnownValue['answer'] =>
  dangerOf(value) === 'low' && location === BIOMETRICS_MESSAGES_MODAL_ID ? 'nothing' : 'guidance'

/**
 * Opens what follows a reading. A question or guidance joins what the patient has to read (`showGuidance`). Anything else, such as a
 * badge, waits until no other window is open, so that it never covers guidance.
 */
export const openResponse =
  (response: ResponseModalTarget, reading?: QueuedReading): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    // The app's own guidance takes the place of a response that is incomplete or says too little (`choosePageAfterReading`).
    if (reading && response.location === GLUCOSE_GUIDANCE_MODAL_ID)
      return dispatch(noteMissingAnswer(reading, 'failed'))
    if (!modalKindOf(response.location).mustBeRead) {
      if (reading) void dispatch(noteMissingAnswer(reading, 'nothing'))
      const isSameSession = sessionCheck(getState)
      await wait(MODAL_DISMISS_DURATION)
      return whenNoWindowIsOpen(() => {
        if (isSameSession()) navigateToBiomarkerResponseModal(response)
      })
    }

    const about = reading && knownValueOf(reading)
    changeGuidance(
      selectPersonId(getState()),
      addResponse({ response, since: Date.now(), about }),
      ...(about ? [setAnswer([about], answerOf(about, response))] : []),
    )
    await wait(MODAL_DISMISS_DURATION)
    return showGuidance()
  }

export interface Question {
  reflectionTemplate?: BiomarkerFeedbackItem
  /** The glucose, the high ketones or the blood pressure that the question is about. The reply shows them, too. */
  glucose?: BiomarkerReading
}

/** The time after which somebody with low glucose has to measure it again, and may need more sugar. */
const RECHECK_MS = 15 * 60_000

/** Whether the patient has just read what to do about the low value that a question is about. With a reply, they might take sugar twice. */
export const isReplyNeedless =
  ({ glucose }: Question): AsyncAction<boolean> =>
  (_dispatch, getState) => {
    const key = glucose && keyOfGlucose(glucose)
    const value = key && getUnread(selectPersonId(getState())).values.find(each => isSameReading(each, key))
    if (!value || !isLow(value) || value.guidance !== 'read') return false
    // The phone's clock may have been set back since.
    return Math.abs(Date.now() - (value.readAt ?? 0)) < RECHECK_MS
  }

/**
 * To be called once the programme has got the patient's answer to a question. Its reply, if there is one, takes the place of the
 * question in what the patient has to read.
 */
export const openReply =
  (question: Question, reply: ResponseModalTarget | undefined): AsyncAction =>
  (_dispatch, getState) => {
    const person = selectPersonId(getState())
    const answered = getUnread(person).responses.find(({ response }) =>
      isDeepEqual(response.passProps, question),
    )
    const { glucose } = question
    // By now the patient may have closed the question, because the reply took too long.
    const glucoseKey = glucose && keyOfGlucose(glucose)
    const changes: Change[] = answered ? [removeResponse(answered)] : []
    if (reply)
      changes.push(
        addResponse({
          response: { ...reply, passProps: { ...reply.passProps, glucose } },
          since: Date.now(),
          about: answered?.about ?? glucoseKey,
          isReply: true,
        }),
      )
    changeGuidance(person, ...changes)
    void showGuidance()
  }
