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

type ProfileField =
  | 'emergencyContact'
  | 'nickname'
  | 'personalGoal'
  | 'phone'
  | 'preferredLanguage'
  | 'timezone'

/**
 * For the editor of a field of the profile. `theirs` is what the profile has now, and `edit` saves another value. A save closes
 * the editor at once: alerts tell how it went. The editor opens with the first of these that there is:
 *
 * | value    | what it is                                                  |
 * | -------- | ----------------------------------------------------------- |
 * | typed    | what the person was typing when the session ended by itself |
 * | unsaved  | what they have tried to save, until that has worked         |
 * | `theirs` | what the profile has                                        |
 *
 * Once another device has changed the field, the first two are outdated, and don't count.
 */
export const useProfileEdit = <Value extends string | object>(
  field: ProfileField,
  theirs: Value,
  edit: (value: Value) => AsyncAction<Promise<boolean>>,
) => {
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const user = useSelector(selectUser)
  const isUpdating = user.isUpdating || user.isUpdatingGoal
  // The editor is still there when a logout has emptied the store.
  const [person] = useState(useSelector(selectPersonId))

  // What the profile had when the editor opened. If an earlier edit was still being saved then, what it has after that.
  const [firstStored, setFirstStored] = useState(isUpdating ? undefined : theirs)
  if (firstStored === undefined && !isUpdating) setFirstStored(theirs)
  const base = firstStored ?? theirs

  const typedName = `${field} typed`
  const unsavedName = `${field} unsaved`
  const keepTyped = useCallback(
    (typed: Value | undefined) => saveDraft(person, typedName, typed, base),
    [person, typedName, base],
  )
  // Whoever goes back doesn't want what they have typed.
  useClosedByPerson(() => keepTyped(undefined))

  const save = async (mine: Value) => {
    saveDraft(person, unsavedName, mine, base)
    close()
    // Another device may have changed the field since the editor opened.
    const isOutdated = !isDeepEqual(theirs, base) && !isDeepEqual(theirs, mine)
    const isSaved = await dispatch(isOutdated ? refuseOutdatedEdit() : edit(mine))
    if (isSaved) saveDraft(person, unsavedName, undefined)
  }
  return {
    value:
      getDraft<Value>(person, typedName, theirs) ?? getDraft<Value>(person, unsavedName, theirs) ?? theirs,
    // With a version at hand nobody has to wait for a load: the back end refuses an edit of an outdated one.
    disableSave: isUpdating || (user.isFetching && !user.versionId),
    changeValue: useSinglePress(save),
    onType: keepTyped,
  }
}
