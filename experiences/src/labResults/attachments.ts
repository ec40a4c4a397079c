import { openFileWindow } from '@zelto/platform/fileWindow'
import { addressOnSite } from '@zelto/platform/links'
import { followLink } from '@zelto/platform/links/followLink'
import { safeType } from '@zelto/platform/openedFiles/safeType'
import { type LabAttachment, type LabAttachmentAnswer } from '@zelto/wire/labResults'

const HTML = 'text/html'

export const attachmentAllowedContentTypes = ['application/pdf', 'image/png', 'image/jpeg', 'image/gif', HTML]

export const titleOf = ({ title }: LabAttachment) => title || 'untitled'

/** Asks the website for the file with this id. */
export type FetchAttachment = (id: string) => Promise<LabAttachmentAnswer | undefined>

/** What an attachment holds. As a data address a browser shows no PDF that is larger than about 1.5 MB. */
export const buildEncodedData = ({ contentType, data = '' }: LabAttachment) =>
  new Blob([Uint8Array.from(atob(data), letter => letter.charCodeAt(0))], {
    type: contentType === HTML ? HTML : safeType(contentType),
  })

/** The address of an HTML report, or the content of any other. Nothing if there is none that may be shown. */
export const buildAttachmentLink = async (
  attachment: LabAttachment,
  fetchAttachment: FetchAttachment,
): Promise<string | Blob | undefined> => {
  const { url, contentType, data } = attachment
  if (!url) return data ? buildEncodedData(attachment) : undefined
  if (contentType === HTML) return url
  const answer = await fetchAttachment(url.split('/').at(-1)!)
  const fetched = answer?.content?.[0]?.attachment
  const isShown = fetched?.data && attachmentAllowedContentTypes.includes(fetched.contentType ?? '')
  return isShown ? buildEncodedData(fetched) : undefined
}

/** To be called at the press: later, browsers open no window. */
export const handleOpenAttachment = async (
  attachment: LabAttachment,
  link: ReturnType<typeof buildAttachmentLink>,
) => {
  const { url, contentType = '' } = attachment
  if (url && contentType === HTML) {
    followLink(addressOnSite(url))
    return
  }
  const isShown = attachmentAllowedContentTypes.includes(contentType)
  if (!isShown) console.error(`Content type: ${contentType} not supported`)
  const opened = isShown ? openFileWindow(titleOf(attachment)) : undefined
  const content = await link.catch(() => undefined)
  if (content instanceof Blob) opened?.show(content)
  else opened?.close()
}
