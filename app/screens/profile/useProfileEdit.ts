import { useCloseScreen } from '@zelto/platform/navigation'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useEffect, useRef, useState } from 'react'
import { type ProfileField, useDraft } from '../../storage/useDraft'
import { type AsyncAction } from '../../store/actions'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  selectPersonId,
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
  const { draft, keepDraft } = useDraft<Value>(field)
  const isBusy = [
    useSelector(selectUserIsFetching),
    useSelector(selectUserIsUpdating),
    useSelector(selectUserIsUpdatingGoal),
  ].includes(true)
  const [unsaved] = useState(draft)
  const isSaving = useRef(false)
  useEffect(
    () => () => {
      // Whoever goes back doesn't want what they have typed.
      const isInSession = dispatch((_, getState) => selectPersonId(getState()) !== null)
      if (isInSession && !isSaving.current) keepDraft(unsaved)
    },
    [dispatch, keepDraft, unsaved],
  )
  const save = async (value: Value) => {
    isSaving.current = true
    keepDraft(value)
    close()
    if (await dispatch(edit(value))) keepDraft(undefined)
  }
  return {
    value: draft ?? savedValue,
    disableSave: isBusy,
    changeValue: useSinglePress(save),
    onType: keepDraft,
  }
}
