import { MenuOption } from '@zelto/components/menus/MenuOption'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type LabAttachment } from '@zelto/wire/labResults'
import { type ComponentType } from 'react'
import {
  buildAttachmentLink,
  type FetchAttachment,
  getAttachmentTitle,
  handleOpenAttachment,
} from '../attachments'
import { TableLink } from './tableText'

interface ViewerProps {
  attachment: LabAttachment
  fetchAttachment: FetchAttachment
}

/** What the wrapped component gets in place of `fetchAttachment`. */
interface ControlProps {
  attachment: LabAttachment
  /** Opens the attachment in a new window. */
  open: () => void
}

/** Turns a component with an `open` function into one that loads and opens the attachment by itself. */
export const AttachmentViewerWrapper = <OwnProps extends object>(
  Control: ComponentType<OwnProps & ControlProps>,
) => {
  const AttachmentViewer = ({ fetchAttachment, ...props }: OwnProps & ViewerProps) => {
    const { attachment } = props
    const open = () => void handleOpenAttachment(attachment, buildAttachmentLink(attachment, fetchAttachment))
    return <Control {...(props as unknown as OwnProps & ViewerProps)} open={open} />
  }
  return AttachmentViewer
}

/** A link that opens an attachment. */
export const WrappedAttachmentViewerText = AttachmentViewerWrapper<{ label: string }>(({ label, open }) => (
  <PressTarget accessibilityRole="link" onPress={open}>
    <TableLink>{label}</TableLink>
  </PressTarget>
))

/** An entry of a menu that opens an attachment. */
export const WrappedAttachmentMenuOption = AttachmentViewerWrapper<{ isLast: boolean }>(
  ({ attachment, isLast, open }) => (
    <MenuOption
      value={{ id: attachment.url ?? 'untitledLabsAttachment', label: getAttachmentTitle(attachment) }}
      isLast={isLast}
      onSelect={open}
    />
  ),
)
