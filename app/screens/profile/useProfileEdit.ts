import { useCloseScreen } from '@zelto/platform/navigation'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { changedBy } from '@zelto/utils/merge'
import { useRef, useState } from 'react'
import { refuseOutdatedEdit } from '../../actions/profile/editUserProfile'
import { useClosedInSession } from '../../storage/useClosedInSession'
import { type ProfileField, useDraft } from '../../storage/useDraft'
import { type AsyncAction } from '../../store/actions'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  selectUser,
  selectUserIsFetching,
  selectUserIsUpdating,
  selectUserIsUpdatingGoal,
} from '../../store/slices/user'

/**
 * For the editor of a field of the profile. `theirs` is what the profile has now, and `edit` saves another value.
 *
 * A save closes the editor at once: alerts tell how it went. Until it has worked, the editor opens with what the person wanted
 * to save. So it does with what they were typing when the session ended by itself.
 */
export const useProfileEdit = <Value>(
  field: ProfileField,
  theirs: Value,
  edit: (value: Value) => AsyncAction<Promise<boolean>>,
) => {
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const { versionId } = useSelector(selectUser)
  const isFetching = useSelector(selectUserIsFetching)
  const isUpdating = [useSelector(selectUserIsUpdating), useSelector(selectUserIsUpdatingGoal)].includes(true)

  // What the profile had when the editor opened, or when the person's last edit has ended, if that was still being saved.
  const [base, setBase] = useState({ value: theirs, isFinal: !isUpdating })
  if (!base.isFinal && !isUpdating) setBase({ value: theirs, isFinal: true })

  const { draft, keepDraft } = useDraft<Value>(field, theirs, base.value)
  const [earlierDraft] = useState(draft)
  const isSavePressed = useRef(false)
  useClosedInSession(() => {
    // Whoever goes back doesn't want what they have typed.
    if (!isSavePressed.current) keepDraft(earlierDraft)
  })

  const save = async (mine: Value) => {
    isSavePressed.current = true
    keepDraft(mine)
    close()
    // Another device may have changed the field while the editor was open.
    const isOutdated = ['them', 'both'].includes(changedBy({ base: base.value, mine, theirs }))
    if (await dispatch(isOutdated ? refuseOutdatedEdit() : edit(mine))) keepDraft(undefined)
  }
  return {
    value: draft ?? theirs,
    // With a version at hand nobody has to wait for the load at each return to the app: an outdated edit is refused.
    disableSave: isUpdating || (isFetching && !versionId),
    changeValue: useSinglePress(save),
    onType: keepDraft,
  }
}
