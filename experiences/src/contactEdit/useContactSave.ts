import { type RestClient } from '@zelto/components/context/clients'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { trimTexts } from '@zelto/utils/texts'
import { type IdentityUser } from '@zelto/wire/identity'
import { useRef, useState } from 'react'
import { findUsers } from '../patientLookup/findUsers'
import { contactChange, type ContactValues, contactValuesOf, mergeContact } from './contactValues'

interface Options {
  client?: RestClient
  /** The record with which the form was opened. */
  patient: IdentityUser
  onSuccess?: (answer: unknown) => void
  onError?: (failure: unknown) => void
}

/** Saves the contact of a patient, who may change it in the app meanwhile. `theirs` is what is stored after each save. */
export const useContactSave = ({ client, patient, onSuccess, onError }: Options) => {
  const [theirs, setTheirs] = useState(() => contactValuesOf(patient))
  /** What was stored when the form last heard of it. */
  const baseRef = useRef(theirs)
  /** What staff have typed for each save since then that had no good answer. It may be stored all the same. */
  const sentRef = useRef<ContactValues[]>([])
  const [isSaving, setSaving] = useState(false)
  const isUnmounted = useIsUnmounted()

  const readRecord = async () => {
    const users = await findUsers(client!, patient.zelto_id)
    const record = users.find(({ zelto_id }) => zelto_id === patient.zelto_id)
    if (!record) throw new Error('The patient is not among the people found')
    return record
  }

  /** Gives whether the values of the form were saved. */
  const save = async (shown: ContactValues) => {
    const mine = trimTexts(shown)
    setSaving(true)
    try {
      // Without the latest record nothing is sent: it would undo what the patient has changed.
      const record = await readRecord()
      const versions = { base: baseRef.current, mine, theirs: contactValuesOf(record), sent: sentRef.current }
      const merged = mergeContact(versions)

      sentRef.current.push(mine)
      const path = `/identity/users/${encodeURIComponent(patient.zelto_id)}`
      const answer: unknown = await client!.patch(path, contactChange(merged, record))

      // Only what is typed after the press still waits to be saved. All else in the form may become what is stored.
      baseRef.current = shown
      sentRef.current = []
      setTheirs(merged)
      if (!isUnmounted()) onSuccess?.(answer)
      return true
    } catch (failure) {
      if (!isUnmounted()) onError?.(failure)
      return false
    } finally {
      setSaving(false)
    }
  }
  return { theirs, baseRef, isSaving, save }
}
