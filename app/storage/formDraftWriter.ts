import { type FormDraft } from '@zelto/forms/engine/answerState'
import { warnBeforeClose } from '@zelto/platform/closeWarning'
import { createQueue } from '@zelto/utils/createQueue'
import { debounce } from '@zelto/utils/debounce'
import { isEmpty } from '@zelto/utils/values'
import { type EncryptedFlag, getEncryptedItem, removeEncryptedItem, setEncryptedItem } from './encryptedItems'

/** A draft is written once the person hasn't typed for so long. */
const PAUSE_MS = 500

/** Reads and writes run one after the other, so a form that opens gets what the one before has written while closing. */
const inTurn = createQueue()

/** The writer of the form that was opened last, by the key of its draft. */
const newestWriters = new Map<string, object>()

/** Functions that end the browser's warning, by the key of the draft that would be lost. */
const endWarnings = new Map<string, () => void>()

/** Browsers lose drafts when the page is closed, so they ask the person before. Phones don't need it. */
const setCloseWarning = (key: string, hasDraft: boolean) => {
  if (hasDraft && !endWarnings.has(key)) endWarnings.set(key, warnBeforeClose())
  if (hasDraft) return
  endWarnings.get(key)?.()
  endWarnings.delete(key)
}

/** Creates what writes the draft of one open form to the device. Without an owner nothing is written. */
export const createFormDraftWriter = (flag: EncryptedFlag, owner: string) => {
  const key = flag + owner
  /** Set while the form has changes that aren't written yet. */
  let readChangedDraft: (() => FormDraft) | undefined

  /**
   * A form that was closed during a save changes once more when the response comes. By then the person may be typing into a new
   * form, whose draft and warning have to stay as they are.
   */
  const isNewestForm = () => newestWriters.get(key) === writer

  const writeNow = () => {
    const readDraft = readChangedDraft
    readChangedDraft = undefined
    if (!readDraft || !isNewestForm()) return

    const draft = readDraft()
    setCloseWarning(key, !isEmpty(draft))
    void inTurn(() =>
      isEmpty(draft) ? removeEncryptedItem(flag, owner) : setEncryptedItem(flag, draft, owner),
    )
  }
  const writeAfterPause = debounce(writeNow, PAUSE_MS)

  const writer = {
    /** To be called when the form opens: from now on the writers of earlier forms do nothing. */
    start: () => void newestWriters.set(key, writer),
    load: () => inTurn(async () => (await getEncryptedItem<FormDraft>(flag, owner)) ?? {}),
    writeNow,
    onChange: (readDraft: () => FormDraft) => {
      if (!owner || !isNewestForm()) return
      readChangedDraft = readDraft
      setCloseWarning(key, true)
      writeAfterPause()
    },
  }
  return writer
}
