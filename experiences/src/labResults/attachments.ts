// Opens the files that laboratories attach to their reports, in a new window of the browser.

import { openFileWindow } from '@zelto/platform/fileWindow'
import { addressOnSite } from '@zelto/platform/links'
import { followLink } from '@zelto/platform/links/followLink'
import { safeType } from '@zelto/platform/openedFiles/safeType'
import { type LabAttachment, type LabAttachmentAnswer } from '@zelto/wire/labResults'

const HTML = 'text/html'

export const attachmentAllowedContentTypes = ['application/pdf', 'image/png', 'image/jpeg', 'image/gif', HTML]

export const getAttachmentTitle = ({ title }: LabAttachment) => title || 'untitled'

/** Requests the file with this id from the back end. */
export type FetchAttachment = (id: string) => Promise<LabAttachmentAnswer | undefined>

/**
 * Builds a file from the encoded data of an attachment, a base64 text. A `data:` URL wouldn't need to be decoded, but browsers
 * don't show large PDFs from one.
 */
export const buildEncodedData = ({ contentType, data = '' }: LabAttachment) => {
  const bytes = Uint8Array.from(atob(data), letter => letter.charCodeAt(0))
  // `safeType` keeps browsers from running scripts in a file. HTML needs its own type, and `openFileWindow` turns its scripts
  // off.
  return new Blob([bytes], { type: contentType === HTML ? HTML : safeType(contentType) })
}

/**
 * Returns what `handleOpenAttachment` opens: the URL of an HTML report, or the file itself for all other types. The result is
 * undefined if the attachment is empty or has a type that isn't allowed.
 */
export const buildAttachmentLink = async (
  attachment: LabAttachment,
  fetchAttachment: FetchAttachment,
): Promise<string | Blob | undefined> => {
  const { url, contentType, data } = attachment
  if (!url) return data ? buildEncodedData(attachment) : undefined
  if (contentType === HTML) return url

  const attachmentId = url.split('/').at(-1)!
  const response = await fetchAttachment(attachmentId)
  const file = response?.content?.[0]?.attachment
  const isAllowed = attachmentAllowedContentTypes.includes(file?.contentType ?? '')
  return file?.data && isAllowed ? buildEncodedData(file) : undefined
}

/**
 * Opens an attachment in a new window. `content` is the pending result of `buildAttachmentLink`. Call this function right
 * when the button is pressed, and don't await the content before: browsers block windows that open later.
 *
 * The window stays empty until the file is loaded, and closes again if it can't be loaded. For an attachment of a type that
 * isn't allowed, no window opens, and the console says why.
 */
export const handleOpenAttachment = async (
  attachment: LabAttachment,
  content: ReturnType<typeof buildAttachmentLink>,
) => {
  const pendingFile = content.catch(() => undefined)
  const { url, contentType = '' } = attachment
  if (url && contentType === HTML) {
    followLink(addressOnSite(url))
    return
  }
  if (!attachmentAllowedContentTypes.includes(contentType)) {
    console.error(`Content type: ${contentType} not supported`)
    return
  }

  const fileWindow = openFileWindow(getAttachmentTitle(attachment))
  const file = await pendingFile
  if (file instanceof Blob) fileWindow?.show(file)
  else fileWindow?.close()
}
