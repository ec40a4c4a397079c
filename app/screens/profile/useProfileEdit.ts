import { useCloseScreen } from '@zelto/platform/navigation'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { isDeepEqual } from '@zelto/utils/values'
import { useCallback, useState } from 'react'
import { refuseOutdatedEdit } from '../../actions/profile/editUserProfile'
import { getDraft, saveDraft } from '../../storage/drafts'
import { useClosedByPerson } from '../../storage/useClosedByPerson'
import { type AsyncAction } from '../../store/actions'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectPersonId, selectUser } from '../../store/slices/user'

interface Options<Value> {
  /** The field of the profile. It names the drafts of this editor. */
  field: 'emergencyContact' | 'nickname' | 'personalGoal' | 'phone' | 'preferredLanguage' | 'timezone'
  /**
   * The value that the profile has now. It changes when another device has edited the field and the profile is loaded again.
   */
  storedValue: Value
  /** Returns an action that sends another value to the back end, and shows an alert with the result. */
  edit: (value: Value) => AsyncAction<Promise<boolean>>
}

/**
 * Returns the value that the profile had when the editor opened. If the profile changes later, another device has edited it.
 *
 * An earlier edit from this device may still be being saved when the editor opens. Its result isn't a change by another device, so the hook
 * waits for it.
 */
const useInitialValue = <Value>(storedValue: Value, isSaving: boolean) => {
  const [initialValue, setInitialValue] = useState(isSaving ? undefined : storedValue)
  if (initialValue === undefined && !isSaving) setInitialValue(storedValue)
  return initialValue ?? storedValue
}

/**
 * Returns the properties for the editor of a field of the profile. "Save" closes the editor at once; an alert tells later
 * whether the value was saved. The editor starts with the first of these values that exists:
 *
 * 1. what the person was typing when their session ended by itself,
 * 2. what they have sent with "Save", as long as it isn't saved,
 * 3. the value in the profile.
 *
 * The first two are drafts. They are ignored once another device has changed the field.
 */
export const useProfileEdit = <Value extends string | object>({
  field,
  storedValue,
  edit,
}: Options<Value>) => {
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const user = useSelector(selectUser)
  const isSaving = user.isUpdating || user.isUpdatingGoal
  const initialValue = useInitialValue(storedValue, isSaving)
  // The person from the first render: after a logout the store has none, but the editor may still be open.
  const [person] = useState(useSelector(selectPersonId))

  const typedDraftName = `${field} typed`
  const unsavedDraftName = `${field} unsaved`
  const saveTypedDraft = useCallback(
    (typedValue: Value | undefined) => saveDraft(person, typedDraftName, typedValue, initialValue),
    [person, typedDraftName, initialValue],
  )
  // People who leave the editor without "Save" don't want to keep what they have typed.
  useClosedByPerson(() => saveTypedDraft(undefined))

  const save = async (newValue: Value) => {
    saveDraft(person, unsavedDraftName, newValue, initialValue)
    close()
    // If another device has changed the field in the meantime, this edit would undo that without the person knowing it.
    const isOutdated = !isDeepEqual(storedValue, initialValue) && !isDeepEqual(storedValue, newValue)
    const isSaved = await dispatch(isOutdated ? refuseOutdatedEdit() : edit(newValue))
    if (isSaved) saveDraft(person, unsavedDraftName, undefined)
  }

  /** Returns a draft, but not if the field has changed in the profile since the draft was saved with its `initialValue`. */
  const getValidDraft = (name: string) => getDraft<Value>(person, name, storedValue)

  return {
    value: getValidDraft(typedDraftName) ?? getValidDraft(unsavedDraftName) ?? storedValue,
    // Each edit contains the version of the profile, so that the back end can refuse it if the profile has changed. While the
    // profile is being loaded, an earlier version is good enough for that.
    disableSave: isSaving || (user.isFetching && !user.versionId),
    changeValue: useSinglePress(save),
    onType: saveTypedDraft,
  }
}
