import { CreatePersonalNote } from '@zelto/experiences/notes/CreatePersonalNote'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { messages } from '@zelto/translations/messages'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { intlFormatMessage } from '@zelto/utils/messages'
import { createPersonalNote, forgetUnconfirmedNote } from '../../../actions/createPersonalNote'
import { navigateToPersonalNoteInfoModal } from '../../../navigation/modals'
import { useDraft } from '../../../storage/useDraft'
import { invalidateAllHistory } from '../../../store/creators/activity'
import { alertError } from '../../../store/creators/alerts'
import { useDispatch } from '../../../store/hooks'
import { SectionCard } from '../SectionCard'
import { type SectionProps } from '../useSectionLoad'

/**
 * The section of Today with a text field for a note that patients write to themselves. Saved notes are in the history. What was
 * typed and not saved yet is kept as a draft.
 */
export const CreatePersonalNoteContainer = ({ page, allLoaded }: SectionProps) => {
  const dispatch = useDispatch()
  const { draft, saveDraft, deleteDraftIfSame } = useDraft('personalNote')
  const isUnmounted = useIsUnmounted()
  const saveNote = async (note: string) => {
    const isSaved = await dispatch(createPersonalNote(note))
    hideKeyboard()
    if (isSaved) {
      // Today may have opened anew during the save, with a field that has a newer draft.
      if (isUnmounted()) deleteDraftIfSame(note)
      dispatch(invalidateAllHistory())
      page.openNoteToast()
    } else dispatch(alertError(intlFormatMessage(messages.apiError)))
    return isSaved
  }
  if (!allLoaded) return null
  return (
    <SectionCard>
      <CreatePersonalNote
        draft={draft}
        keepDraft={text => {
          if (isUnmounted()) return
          saveDraft(text)
          dispatch(forgetUnconfirmedNote())
        }}
        saveNote={saveNote}
        navigateToModal={() => void navigateToPersonalNoteInfoModal()}
      />
    </SectionCard>
  )
}
