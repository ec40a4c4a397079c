import { type FormDraft } from '@zelto/forms/engine/answerState'
import { onAppStateChange } from '@zelto/platform/appState'
import { warnBeforeClose } from '@zelto/platform/closeWarning'
import { useDebouncedCallback } from '@zelto/ui-kit/hooks/useDebouncedCallback'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { createQueue } from '@zelto/utils/createQueue'
import { isEmpty } from '@zelto/utils/values'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useSelector } from '../store/hooks'
import { selectZeltoId } from '../store/slices/user'
import { type EncryptedFlag, getEncryptedItem, removeEncryptedItem, setEncryptedItem } from './encryptedItems'

/** A draft is written once the person has paused for so long. */
const PAUSE_MS = 500

/** Drafts are read and written in the order in which that was asked for. */
const inTurn = createQueue()

const load = (flag: EncryptedFlag, owner: string) =>
  inTurn(async () => (await getEncryptedItem<FormDraft>(flag, owner)) ?? {})

const store = (flag: EncryptedFlag, owner: string, draft: FormDraft) =>
  inTurn(() => (isEmpty(draft) ? removeEncryptedItem(flag, owner) : setEncryptedItem(flag, draft, owner)))

/** What ends the warning for a draft, by its key. */
const endWarnings = new Map<string, () => void>()

/** A browser loses a draft when the page is closed. So it asks before, as long as there is one. */
const setWarning = (key: string, hasDraft: boolean) => {
  if (hasDraft && !endWarnings.has(key)) endWarnings.set(key, warnBeforeClose())
  if (hasDraft) return
  endWarnings.get(key)?.()
  endWarnings.delete(key)
}

/**
 * The form that was opened last, by the key of its draft. A form that is closed during a save still tells when that ends. But
 * if it was opened anew since, it must not overwrite what is typed there.
 */
const newestForms = new Map<string, object>()

/**
 * Keeps what a person has typed into a form on the device until the server has it. Only they get it back, also after a
 * logout. `draft` is undefined until it is read.
 */
export const useFormDraft = (flag: EncryptedFlag) => {
  // The form is still there when a logout has emptied the store.
  const [owner] = useState(useSelector(selectZeltoId) ?? '')
  const key = flag + owner
  // Reads the draft from the form, if it has changed since the last write.
  const changed = useRef<() => FormDraft>(undefined)

  const write = useCallback(() => {
    const readDraft = changed.current
    changed.current = undefined
    if (!readDraft || newestForms.get(key) !== changed) return
    const draft = readDraft()
    setWarning(key, !isEmpty(draft))
    void store(flag, owner, draft)
  }, [flag, owner, key])
  const writeLater = useDebouncedCallback(write, PAUSE_MS)

  useEffect(() => {
    newestForms.set(key, changed)
    const unsubscribe = onAppStateChange(write)
    return () => {
      unsubscribe()
      write()
    }
  }, [key, write])

  return {
    draft: useLoad(() => load(flag, owner)).data,
    /** Has to be called after each change of the form. */
    onChange: (readDraft: () => FormDraft) => {
      if (!owner) return
      changed.current = readDraft
      setWarning(key, true)
      writeLater()
    },
  }
}
