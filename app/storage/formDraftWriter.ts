import { type FormDraft } from '@zelto/forms/engine/answerState'
import { createQueue } from '@zelto/utils/createQueue'
import { debounce } from '@zelto/utils/debounce'
import { isEmpty } from '@zelto/utils/values'
import { setCloseWarning } from './draftCloseWarning'
import { type EncryptedFlag, getEncryptedItem, removeEncryptedItem, setEncryptedItem } from './encryptedItems'

/** A draft is written once the person hasn't typed for so long. */
const PAUSE_MS = 500

/** Reads and writes run one after the other, so a form that opens gets what the one before has written while closing. */
const inTurn = createQueue()

/** The writer of the form that was opened last, by the key of its draft. */
const newestWriters = new Map<string, object>()

/**
 * Creates the functions by which `useFormDraft` loads the draft of one open form from the device, and writes it there. Without an
 * owner nothing is written.
 */
export const createFormDraftWriter = (flag: EncryptedFlag, owner: string) => {
  const key = flag + owner
  /** Set while the form has changes that aren't written yet: reads the draft from the form. */
  let readPendingDraft: (() => FormDraft) | undefined

  /**
   * A form that was closed during a save changes once more when the response comes. By then the person may be typing into a new
   * form, whose draft and warning have to stay as they are.
   */
  const isNewestForm = () => newestWriters.get(key) === writer

  /** Writes the latest changes, if there are any. */
  const writeNow = () => {
    const readDraft = readPendingDraft
    readPendingDraft = undefined
    if (!readDraft || !isNewestForm()) return

    const draft = readDraft()
    setCloseWarning(key, !isEmpty(draft))
    void inTurn(() =>
      isEmpty(draft) ? removeEncryptedItem(flag, owner) : setEncryptedItem(flag, draft, owner),
    )
  }
  const writeAfterPause = debounce(writeNow, PAUSE_MS)

  const writer = {
    /** To be called first, when the form opens. From then on this writer can write, and those of earlier forms can't. */
    start: () => void newestWriters.set(key, writer),
    load: () => inTurn(async () => (await getEncryptedItem<FormDraft>(flag, owner)) ?? {}),
    writeNow,
    /** To be called after each change of the form. */
    onChange: (readDraft: () => FormDraft) => {
      if (!owner || !isNewestForm()) return
      readPendingDraft = readDraft
      setCloseWarning(key, true)
      writeAfterPause()
    },
  }
  return writer
}
