import { createQueue } from '@zelto/utils/createQueue'
import { type EncryptedFlag, getEncryptedItem, removeEncryptedItem, setEncryptedItem } from './encryptedItems'

export type Owner = string | number

/**
 * Something that each person has on the device, encrypted, such as their unsent readings. It is one item for each of them,
 * changed in turn and written whole: if the app ends at any moment, either all of a change is stored or nothing of it. What
 * the device can't store is kept in memory, and written with the next change.
 *
 * `readStored` gives what the device has stored for a person. If that is nothing, it gives the first value, such as an empty
 * list.
 */
export const keptItem = <Value>(flag: EncryptedFlag, readStored: (owner: Owner) => Promise<Value>) => {
  const inTurn = createQueue()
  const unstored = new Map<Owner, Value>()

  const readLatest = async (owner: Owner) => unstored.get(owner) ?? (await readStored(owner))

  /** Gives whether the device could store the value. */
  const write = async (owner: Owner, value: Value) => {
    const isStored = await setEncryptedItem(flag, value, owner)
    if (isStored) unstored.delete(owner)
    else unstored.set(owner, value)
    return isStored
  }

  /** `update` gets the latest value. It gives the next one, and what the caller wants to know. */
  const changeAndGive = <Result>(
    owner: Owner,
    update: (latest: Value) => [next: Value, Result] | Promise<[next: Value, Result]>,
  ) =>
    inTurn(async () => {
      const before = await readLatest(owner)
      const [after, result] = await update(before)
      if (after !== before) await write(owner, after)
      return result
    })

  return {
    read: (owner: Owner) => inTurn(() => readLatest(owner)),
    changeAndGive,
    change: (owner: Owner, update: (latest: Value) => Value) =>
      changeAndGive(owner, latest => [update(latest), undefined]),

    /**
     * An applicant who becomes a patient gets another id. `join` makes one value of those that both ids have. If the device
     * can't store it, the applicant's stays, too: sending something twice is better than losing it.
     */
    moveToPatient: (applicant: Owner, patient: Owner, join: (applicants: Value, patients: Value) => Value) =>
      inTurn(async () => {
        const applicants = unstored.get(applicant) ?? (await getEncryptedItem<Value>(flag, applicant))
        if (!applicants) return
        const isStored = await write(patient, join(applicants, await readLatest(patient)))
        if (!isStored) return
        unstored.delete(applicant)
        await removeEncryptedItem(flag, applicant)
      }),
  }
}
