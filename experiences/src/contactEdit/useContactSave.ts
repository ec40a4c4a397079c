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

/**
 * Saves the contact of a patient, who may change it in the app meanwhile. So each save first loads what is stored, and changes only
 * what staff have changed. Afterwards the form shows the patient's changes, too: `theirs` is what is stored now.
 */
export const useContactSave = ({ client, patient, onSuccess, onError }: Options) => {
  const [theirs, setTheirs] = useState(() => contactValuesOf(patient))
  /** What the form has shown as stored. Compared with it, all else in the form was typed by staff. */
  const baseRef = useRef(theirs)
  /** What was sent since then, but not confirmed. If the next save finds it stored, that was no change by the patient. */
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
      const versions = {
        base: trimTexts(baseRef.current),
        mine,
        theirs: contactValuesOf(record),
        sent: sentRef.current,
      }
      const merged = mergeContact(versions)

      sentRef.current.push(mine)
      const path = `/identity/users/${encodeURIComponent(patient.zelto_id)}`
      const answer: unknown = await client!.patch(path, contactChange(merged, record))

      sentRef.current = []
      // The form now takes over `merged`, but for the fields that staff have changed since the press: those differ from `shown`.
      baseRef.current = shown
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
