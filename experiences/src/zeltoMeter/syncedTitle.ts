import { messages } from '@zelto/translations/messages'

/** Says how many readings a sync has brought. */
export const syncedTitle = (num: number) => {
  if (!num) return messages.meterSyncNoneTitle
  return {
    ...(num === 1 ? messages.meterSyncSuccessTitleSingular : messages.meterSyncSuccessTitlePlural),
    values: { num },
  }
}
