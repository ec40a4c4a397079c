import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { formatDistanceToNow } from '@zelto/utils/timeDistances'

const HALF_MINUTE_MS = 30_000

/** Says how long ago a sync was: "just now" or "5 minutes ago". */
export const getLastSyncedText = (date: Date, language = 'en') =>
  Date.now() - +date < HALF_MINUTE_MS
    ? intlFormatMessage(messages.lastSyncJustNow)
    : formatDistanceToNow(date, { addSuffix: true, language })
