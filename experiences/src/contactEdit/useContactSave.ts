import { type RestClient } from '@zelto/components/context/clients'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { trimTexts } from '@zelto/utils/texts'
import { type IdentityUser } from '@zelto/wire/identity'
import { useRef, useState } from 'react'
import { findUsers } from '../patientLookup/findUsers'
import { contactChange, type ContactValues, contactValuesOf, mergeContact } from './contactValues'

interface Options {
  client?: RestClient
  /** The record with which the form opens. */
  patient: IdentityUser
  /** Called with the response after a save. */
  onSuccess?: (response: unknown) => void
  /** Called with the error if a save fails. */
  onError?: (error: unknown) => void
}

/**
 * Saves the contact of a patient, who may change it in the app at the same time. So each save first loads the latest record,
 * and merges the changes of staff into it. `Versions` explains `base`, `mine`, `theirs` and `sent`.
 *
 * The form has to pass `theirs` and `baseRef` to `TheirChanges`. After a save, that shows the patient's changes in the form,
 * too.
 */
export const useContactSave = ({ client, patient, onSuccess, onError }: Options) => {
  const [theirs, setTheirs] = useState(() => contactValuesOf(patient))
  const baseRef = useRef(theirs)
  const sentRef = useRef<ContactValues[]>([])
  const [isSaving, setSaving] = useState(false)
  const isUnmounted = useIsUnmounted()

  const loadRecord = async () => {
    const users = await findUsers(client!, patient.zelto_id)
    const record = users.find(({ zelto_id }) => zelto_id === patient.zelto_id)
    if (!record) throw new Error('The patient is not among the people found')
    return record
  }

  const mergeAndSend = async (mine: ContactValues) => {
    const record = await loadRecord()
    const merged = mergeContact({
      base: trimTexts(baseRef.current),
      mine,
      theirs: contactValuesOf(record),
      sent: sentRef.current,
    })

    // Remembered until there is a response. Without one, the next save may find these values stored, and must not take them for
    // changes by the patient.
    sentRef.current.push(mine)
    const path = `/identity/users/${encodeURIComponent(patient.zelto_id)}`
    const response: unknown = await client!.patch(path, contactChange(merged, record))
    sentRef.current = []
    return { merged, response }
  }

  /** Resolves to whether the values of the form were saved. */
  const save = async (formValues: ContactValues) => {
    setSaving(true)
    try {
      const { merged, response } = await mergeAndSend(trimTexts(formValues))
      // The new `theirs` has `TheirChanges` merge once more: fields that still have these `formValues` get the saved value, and
      // those that staff have changed during the save stay.
      baseRef.current = formValues
      setTheirs(merged)
      if (!isUnmounted()) onSuccess?.(response)
      return true
    } catch (error) {
      if (!isUnmounted()) onError?.(error)
      return false
    } finally {
      setSaving(false)
    }
  }
  return { theirs, baseRef, isSaving, save }
}
