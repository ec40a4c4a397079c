import { createQueue } from '@zelto/utils/createQueue'
import { type EncryptedFlag, getEncryptedItem, removeEncryptedItem, setEncryptedItem } from './encryptedItems'

/** The id of the person whom an item belongs to. */
export type Owner = string | number

/**
 * Creates the functions that read and change an encrypted item of which each person has their own, such as their unsent
 * readings.
 *
 * - Changes run one after the other, so none overwrites another.
 * - Each change writes the whole value at once. If the app ends meanwhile, the device has either the old value or the new one.
 * - A value that the device can't store stays in memory until the next change writes it.
 *
 * `readStoredOrEmpty` returns the stored value of a person, or an empty one, such as an empty list, if the device has none.
 */
export const createPersonalItem = <Value>(
  flag: EncryptedFlag,
  readStoredOrEmpty: (owner: Owner) => Promise<Value>,
) => {
  const inTurn = createQueue()
  const unstoredValues = new Map<Owner, Value>()

  const readLatest = async (owner: Owner) => unstoredValues.get(owner) ?? (await readStoredOrEmpty(owner))

  /** Returns whether the device could store the value. */
  const write = async (owner: Owner, value: Value) => {
    const isStored = await setEncryptedItem(flag, value, owner)
    if (isStored) unstoredValues.delete(owner)
    else unstoredValues.set(owner, value)
    return isStored
  }

  /** `update` gets the latest value, and returns the new one together with a result for the caller. */
  const changeWithResult = <Result>(
    owner: Owner,
    update: (latest: Value) => [newValue: Value, Result] | Promise<[newValue: Value, Result]>,
  ) =>
    inTurn(async () => {
      const latest = await readLatest(owner)
      const [newValue, result] = await update(latest)
      if (newValue !== latest) await write(owner, newValue)
      return result
    })

  const change = (owner: Owner, update: (latest: Value) => Value) =>
    changeWithResult(owner, latest => [update(latest), undefined])

  const read = (owner: Owner) => inTurn(() => readLatest(owner))

  /**
   * Moves the value of an applicant to the id that they have as a patient, where `merge` joins it with the value of that id.
   * If the device can't store the result, the applicant's value stays as well: sending something twice is better than losing
   * it.
   */
  const moveToPatient = (
    applicantId: Owner,
    patientId: Owner,
    merge: (applicantValue: Value, patientValue: Value) => Value,
  ) =>
    inTurn(async () => {
      // Not `readLatest`, which returns an empty value if there is none to move.
      const applicantValue =
        unstoredValues.get(applicantId) ?? (await getEncryptedItem<Value>(flag, applicantId))
      if (!applicantValue) return

      const isStored = await write(patientId, merge(applicantValue, await readLatest(patientId)))
      if (!isStored) return
      unstoredValues.delete(applicantId)
      await removeEncryptedItem(flag, applicantId)
    })

  return { read, change, changeWithResult, moveToPatient }
}
