import { MenuOption } from '@zelto/components/menus/MenuOption'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type LabAttachment } from '@zelto/wire/labResults'
import { type ComponentType } from 'react'
import { buildAttachmentLink, type FetchAttachment, handleOpenAttachment, titleOf } from '../attachments'
import { TableLink } from './tableText'

interface Opened {
  attachment: LabAttachment
  fetchAttachment: FetchAttachment
}

/** Gives a component the `open` that shows an attachment. */
export const AttachmentViewerWrapper = <Own extends object>(
  Presentation: ComponentType<Own & { attachment: LabAttachment; open: () => void }>,
) => {
  const Wrapped = ({ fetchAttachment, ...own }: Omit<Own, 'open'> & Opened) => {
    const { attachment } = own
    const open = () => void handleOpenAttachment(attachment, buildAttachmentLink(attachment, fetchAttachment))
    return <Presentation {...(own as unknown as Own & Opened)} open={open} />
  }
  return Wrapped
}

export const WrappedAttachmentViewerText = AttachmentViewerWrapper<{ label: string }>(({ label, open }) => (
  <PressTarget accessibilityRole="link" onPress={open}>
    <TableLink>{label}</TableLink>
  </PressTarget>
))

export const WrappedAttachmentMenuOption = AttachmentViewerWrapper<{ isLast: boolean }>(
  ({ attachment, isLast, open }) => (
    <MenuOption
      value={{ id: attachment.url ?? 'untitledLabsAttachment', label: titleOf(attachment) }}
      isLast={isLast}
      onSelect={open}
    />
  ),
)
