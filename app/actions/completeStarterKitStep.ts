import { getTimeZone } from '@zelto/platform/device/timeZone'
import { draftOf, keepDraft } from '../storage/drafts'
import { type AsyncAction } from '../store/actions'
import { selectPersonId } from '../store/slices/user'
import { completePatientAction } from './patientActions'

type Person = ReturnType<typeof selectPersonId>

const nameOf = (actionId: string) => `starter kit without completion ${actionId}`

/** Remembers that the person has ordered the kit, until the step in which they did so is complete. */
export const keepOrdered = (person: Person, actionId: string) => keepDraft(person, nameOf(actionId), true)

/** Whether the kit is ordered, although its step is still open: its completion got lost. */
export const lacksCompletion = (person: Person, actionId: string) =>
  draftOf<true>(person, nameOf(actionId)) ?? false

/** Ends the step in which the starter kit was ordered. */
export const completeStarterKitStep =
  (actionId: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const person = selectPersonId(getState())
    const isComplete = await dispatch(
      completePatientAction(actionId, {
        patientActionCompletionId: undefined,
        entityType: 'checkmark',
        entityValue: 'true',
        completedOnUtc: new Date().toUTCString(),
        userTimezone: getTimeZone(),
      }),
    )
    if (isComplete) keepDraft(person, nameOf(actionId), undefined)
  }
