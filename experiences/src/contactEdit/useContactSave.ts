import { type RestClient } from '@zelto/components/context/clients'
import { afterPress } from '@zelto/platform/pressEnd'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { type IdentityUser } from '@zelto/wire/identity'
import { useRef, useState } from 'react'
import { isRefusal } from '../contexts/isRefusal'
import { findUsers } from '../patientLookup/findUsers'
import { useReturnToTab } from '../staffViews/useReturnToTab'
import { useStaffForm } from '../staffViews/useStaffForm'
import {
  ADDRESS_WITH_TICK,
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
 */
export const useContactSave = ({ client, patient, onSuccess, onError }: Options) => {
  const [initialValues] = useState(() => contactValuesOf(patient))
  const { formRef, baseRef, sentRef, hasUnsavedText, showStored, typedVersions, addSent, confirmSent } =
    useStaffForm(initialValues, ADDRESS_WITH_TICK)
  const [isSaving, setSaving] = useState(false)
  const isUnmounted = useIsUnmounted()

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
    // A save without an answer may have replaced the home address, which the form doesn't show. The former one has to come back if
    // staff take out the tick, so nothing new is shown until a save succeeds.
    if (storedPatient && !sentRef.current.length) showStored(contactValuesOf(storedPatient))
    // The notice moves the whole form.
    afterPress(() => setOutdated(!storedPatient))
  }
  useReturnToTab(() => void loadAgain())

  /** Resolves to the response, and the record as it is stored now. */
  const mergeAndSend = async (formValues: ContactValues) => {
    const storedPatient = await loadPatient(client!, patient.zelto_id)
    const versions = typedVersions(formValues)
    const merged = mergeContact({ ...versions, theirs: contactValuesOf(storedPatient) })
    const change = contactChange(merged, storedPatient)

    addSent(versions.mine)
    const path = `/identity/users/${encodeURIComponent(patient.zelto_id)}`
    const response: unknown = await client!.patch(path, change).catch(error => {
      // Nothing was stored, such as an email address that another account has.
      if (isRefusal(error)) sentRef.current = sentRef.current.slice(0, -1)
      throw error
    })
    return { response, savedPatient: { ...storedPatient, ...change } }
  }

  /** Resolves to whether the values of the form were saved. */
  const save = async (formValues: ContactValues) => {
    requestCountRef.current++
    setSaving(true)
    try {
      const { response, savedPatient } = await mergeAndSend(formValues)
      confirmSent(formValues)
      showStored(contactValuesOf(savedPatient))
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
  return { initialValues, formRef, baseRef, isSaving, save, isOutdated, loadAgain }
}
