import { type RestClient } from '@zelto/components/context/clients'
import { afterPress } from '@zelto/platform/pressEnd'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { type Versions } from '@zelto/utils/merge'
import { trimTexts } from '@zelto/utils/texts'
import { type IdentityUser } from '@zelto/wire/identity'
import { useRef, useState } from 'react'
import { findUsers } from '../patientLookup/findUsers'
import { useReturnToTab } from '../staffViews/useReturnToTab'
import { useUnsavedText } from '../staffViews/useUnsavedText'
import {
  baseAfterMerge,
  contactChange,
  type ContactValues,
  contactValuesOf,
  mergeContact,
} from './contactValues'

interface Options {
  client?: RestClient
  /** The record with which the form opens. */
  patient: IdentityUser
  /** Called with the response after a save, and whether staff have typed something else during the save. */
  onSuccess?: (response: unknown, form: { hasUnsavedText: boolean }) => void
  /** Called with the error if a save fails. */
  onError?: (error: unknown) => void
}

/** Loads the record as it is stored now. */
const loadPatient = async (client: RestClient, zeltoId: string) => {
  const users = await findUsers(client, zeltoId)
  const patient = users.find(({ zelto_id }) => zelto_id === zeltoId)
  if (!patient) throw new Error('The patient is not among the people found')
  return patient
}

/**
 * Saves the form in which staff edit a patient's contact details. The patient may change the same details in the app while the
 * form is open. So each save loads the stored record, and replaces only what staff have changed. Each return to the tab loads it,
 * too.
 *
 * The form also has to show what the patient has changed: it contains `TheirChanges` with the returned `theirs`, `baseRef` and
 * `mergeIntoForm`, and `FormChanges` with `onFormChange`.
 */
export const useContactSave = ({ client, patient, onSuccess, onError }: Options) => {
  /** The values that were stored when the record was last loaded or saved. */
  const [theirs, setTheirs] = useState(() => contactValuesOf(patient))
  /** The values that staff have started from. Where the form differs from them, staff have changed it. */
  const baseRef = useRef(theirs)
  const { hasUnsavedText, onFormChange } = useUnsavedText(baseRef)
  /**
   * The values of saves that have failed or are still running. The back end may have stored them, and the next save must not take
   * them for changes by the patient.
   */
  const unconfirmedSavesRef = useRef<ContactValues[]>([])
  const [isSaving, setSaving] = useState(false)
  const isUnmounted = useIsUnmounted()

  const merge = (versions: Versions<ContactValues>) =>
    mergeContact({ ...versions, sent: unconfirmedSavesRef.current })
  const mergeIntoForm = (versions: Versions<ContactValues>) => {
    baseRef.current = baseAfterMerge({ ...versions, sent: unconfirmedSavesRef.current })
    return merge(versions)
  }

  /** Whether the record couldn't be loaded at the last return to the tab. */
  const [isOutdated, setOutdated] = useState(false)
  /** Counts loads and saves. What a load brings doesn't count once another load or a save has begun. */
  const requestCountRef = useRef(0)
  const loadAgain = async () => {
    // A save loads the record by itself.
    if (isSaving) return
    const requestNumber = ++requestCountRef.current
    const storedPatient = await loadPatient(client!, patient.zelto_id).catch(() => undefined)
    if (requestNumber !== requestCountRef.current) return
    if (storedPatient) setTheirs(contactValuesOf(storedPatient))
    // The notice moves the whole form.
    afterPress(() => setOutdated(!storedPatient))
  }
  useReturnToTab(() => void loadAgain())

  const mergeAndSend = async (typedValues: ContactValues) => {
    const storedPatient = await loadPatient(client!, patient.zelto_id)
    const mergedValues = merge({
      base: trimTexts(baseRef.current),
      mine: typedValues,
      theirs: contactValuesOf(storedPatient),
    })

    unconfirmedSavesRef.current.push(typedValues)
    const path = `/identity/users/${encodeURIComponent(patient.zelto_id)}`
    const response: unknown = await client!.patch(path, contactChange(mergedValues, storedPatient))
    unconfirmedSavesRef.current = []
    return { mergedValues, response }
  }

  /** Resolves to whether the values of the form were saved. */
  const save = async (formValues: ContactValues) => {
    requestCountRef.current++
    setSaving(true)
    try {
      const { mergedValues, response } = await mergeAndSend(trimTexts(formValues))
      // `TheirChanges` now puts the saved values into the form, except where staff have typed something else during the save.
      baseRef.current = formValues
      setTheirs(mergedValues)
      afterPress(() => setOutdated(false))
      if (!isUnmounted()) onSuccess?.(response, { hasUnsavedText: hasUnsavedText() })
      return true
    } catch (error) {
      if (!isUnmounted()) onError?.(error)
      return false
    } finally {
      setSaving(false)
    }
  }
  return { theirs, baseRef, mergeIntoForm, onFormChange, isSaving, save, isOutdated, loadAgain }
}
