import { useCloseScreen } from '@zelto/platform/navigation'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { isSame } from '@zelto/utils/values'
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
 * For the editor of a field. A save closes it at once: alerts tell how it went. Until it has worked, the editor opens with
 * what the person wanted to save. So it does with what they were typing when the session ended by itself.
 */
export const useProfileEdit = <Value>(
  field: ProfileField,
  savedValue: Value,
  edit: (value: Value) => AsyncAction<Promise<boolean>>,
) => {
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const isUpdating = [useSelector(selectUserIsUpdating), useSelector(selectUserIsUpdatingGoal)].includes(true)
  const { versionId } = useSelector(selectUser)
  // With a version at hand nobody has to wait for the load at each return to the app: an outdated edit is refused.
  const isBusy = (useSelector(selectUserIsFetching) && !versionId) || isUpdating
  // An edit that is still under way when the editor opens is the person's own: the editor goes on from what that has saved.
  const [before, setBefore] = useState({ value: savedValue, isUpdating })
  if (before.isUpdating && !isUpdating) setBefore({ value: savedValue, isUpdating })
  const { draft, keepDraft } = useDraft<Value>(field, savedValue, before.value)
  const [unsaved] = useState(draft)
  const isSaving = useRef(false)
  useClosedInSession(() => {
    // Whoever goes back doesn't want what they have typed.
    if (!isSaving.current) keepDraft(unsaved)
  })
  const save = async (value: Value) => {
    isSaving.current = true
    keepDraft(value)
    close()
    // While the editor was open, the profile may have been loaded with what another device has saved.
    if (await dispatch(isSame(before.value, savedValue) ? edit(value) : refuseOutdatedEdit()))
      keepDraft(undefined)
  }
  return {
    value: draft ?? savedValue,
    disableSave: isBusy,
    changeValue: useSinglePress(save),
    onType: keepDraft,
  }
}
