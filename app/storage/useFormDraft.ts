import { onAppStateChange } from '@zelto/platform/appState'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useEffect, useState } from 'react'
import { useSelector } from '../store/hooks'
import { selectZeltoId } from '../store/slices/user'
import { type EncryptedFlag } from './encryptedItems'
import { createFormDraftWriter } from './formDraftWriter'

/**
 * Stores what an applicant has typed into a form on the device, encrypted, until the server has it. Only the same person gets
 * it back, also after a logout or a restart.
 *
 * `draft` is undefined until it is loaded, and empty if there is none. `onChange` has to be called after each change of the
 * form, with a function that reads the draft from it. Once everything is saved at the server, that function returns an empty
 * draft.
 */
export const useFormDraft = (flag: EncryptedFlag) => {
  const zeltoId = useSelector(selectZeltoId) ?? ''
  // Created once: after a logout the store has no zeltoId any more, but the form is still open and its draft has to be written.
  const [writer] = useState(() => createFormDraftWriter(flag, zeltoId))

  useEffect(() => {
    writer.start()
    // The system may end an app in the background at any moment.
    const unsubscribe = onAppStateChange(writer.writeNow)
    return () => {
      unsubscribe()
      writer.writeNow()
    }
  }, [writer])

  return { draft: useLoad(writer.load).data, onChange: writer.onChange }
}
