import { captureException } from '@zelto/platform/crashReporter'
import { messageForLogs } from '../api/apiError'
import { type EncryptedFlag } from './encryptedItems'

/** The items that contain only records of the blood meter. */
const METER_ITEMS: readonly EncryptedFlag[] = ['offlineBiomarkerSync', 'latestReadingSynced']

/** The names of fields in a record of the blood meter. */
const METER_RECORD_FIELDS =
  /sampleCode|timestamp|prandialCode|displayableValueMgdl|displayableValueMmol|isInfinity|initialUnitCode/

/** Whether the text of an error may quote the item. Only records of the meter can be recognized, so any other text may. */
const mayQuoteItem = (flag: EncryptedFlag, errorText: string) =>
  !METER_ITEMS.includes(flag) || METER_RECORD_FIELDS.test(errorText)

interface ItemError {
  /** What has failed, such as "getting encrypted item". */
  action: string
  flag: EncryptedFlag
  thrown: unknown
}

/** Reports that an encrypted item couldn't be read or written, without the health data that the error may quote. */
export const reportItemError = ({ action, flag, thrown }: ItemError) => {
  const text = messageForLogs(thrown)
  const errorCode = (thrown as { code?: unknown } | undefined)?.code
  captureException(new Error(`Error ${action} ${flag}`), {
    extra: { error: mayQuoteItem(flag, text) ? 'REDACTED' : text, errorCode },
  })
}
