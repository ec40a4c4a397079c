import { useCloseScreen } from '@zelto/platform/navigation'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { isSame } from '@zelto/utils/values'
import { useRef, useState } from 'react'
import { refuseOutdatedEdit } from '../../actions/profile/editUserProfile'
import { useClosedInSession } from '../../storage/useClosedInSession'
import { type ProfileField, useDraft } from '../../storage/useDraft'
import { type AsyncAction } from '../../store/actions'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'

/**
 * For the editor of a field of the profile. `theirs` is what the profile has now, and `edit` saves another value.
 *
 * A save closes the editor at once: alerts tell how it went. Until it has worked, the editor opens with what the person wanted
 * to save. So it does with what they were typing when the session ended by itself.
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

  // What the profile had when the editor opened. If an earlier edit was still being saved, what it has after that.
  const [base, setBase] = useState(isUpdating ? undefined : theirs)
  if (base === undefined && !isUpdating) setBase(theirs)

  const { draft, keepDraft } = useDraft<Value>(field, theirs, base)

  // What the person has tried to save, as long as it isn't saved. Whoever goes back doesn't want what they have typed since.
  const unsaved = useRef(draft)
  useClosedInSession(() => keepDraft(unsaved.current))
  const keepUnsaved = (value: Value | undefined) => {
    unsaved.current = value
    keepDraft(value)
  }

  const save = async (mine: Value) => {
    keepUnsaved(mine)
    close()
    // Another device may have changed the field while the editor was open.
    const isOutdated = !isSame(theirs, base) && !isSame(theirs, mine)
    const isSaved = await dispatch(isOutdated ? refuseOutdatedEdit() : edit(mine))
    if (isSaved) keepUnsaved(undefined)
  }
  return {
    value: draft ?? theirs,
    // With a version at hand nobody has to wait for a load: the back end refuses an edit of an outdated one.
    disableSave: isUpdating || (user.isFetching && !user.versionId),
    changeValue: useSinglePress(save),
    onType: keepDraft,
  }
}
