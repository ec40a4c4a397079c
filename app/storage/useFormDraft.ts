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

/** The writer has paused for so long. */
const PAUSE_MS = 500

/** Reads and writes, in the order in which they were asked for. */
const inTurn = createQueue()

/**
 * A browser keeps nothing encrypted once the page is closed. So it warns of that as long as there is a draft. Here are the
 * functions that end the warnings, by the keys of the drafts.
 */
const endWarnings = new Map<string, () => void>()

/** The form that keeps a draft now. One that was closed before must not overwrite what is typed since. */
const openForms = new Map<string, object>()

/**
 * Keeps what a person has typed into a form on the device until the server has it. Only they get it back, also after a
 * logout. `draft` is undefined until it is read.
 */
export const useFormDraft = (flag: EncryptedFlag) => {
  // The form is still there when a logout has emptied the store.
  const [owner] = useState(useSelector(selectZeltoId) ?? '')
  const key = flag + owner
  const [form] = useState({})
  const readDraft = useRef<() => FormDraft>(undefined)

  const write = useCallback(() => {
    const draft = readDraft.current?.()
    readDraft.current = undefined
    if (!draft || !owner || openForms.get(key) !== form) return
    if (isEmpty(draft)) {
      endWarnings.get(key)?.()
      endWarnings.delete(key)
      void inTurn(() => removeEncryptedItem(flag, owner))
    } else void inTurn(() => setEncryptedItem(flag, draft, owner))
  }, [flag, owner, key, form])
  const writeLater = useDebouncedCallback(write, PAUSE_MS)

  useEffect(() => {
    openForms.set(key, form)
    const unsubscribe = onAppStateChange(write)
    return () => {
      unsubscribe()
      write()
    }
  }, [key, form, write])

  const { data: stored } = useLoad(() =>
    inTurn(async () => ({ draft: owner ? ((await getEncryptedItem<FormDraft>(flag, owner)) ?? {}) : {} })),
  )
  return {
    draft: stored?.draft,
    onChange: (read: () => FormDraft) => {
      if (!owner) return
      readDraft.current = read
      if (!endWarnings.has(key)) endWarnings.set(key, warnBeforeClose())
      writeLater()
    },
  }
}
