import { DropZone } from '@zelto/platform/dropZone'
import { type MessageDescriptor } from '@zelto/translations/message'
import { styled } from '../styled'
import { Body } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'
import { labelMessage as defaultMessages } from './AcceptedFileTypes'

const Label = styled(Body)(({ theme }) => ({
  padding: 12,
  color: theme.filePickerTextColor,
  fontWeight: theme.filePickerTextFontWeight,
}))

export interface FileDropZoneProps {
  /** The accepted file name extensions, normally some of `AcceptedFileTypes`. */
  accept: readonly string[]
  /** Called with the accepted files, and not at all if there are none. */
  onSetFiles: (files: File[]) => void
  labelMessage?: MessageDescriptor
}

/** An area onto which people drop files. A press opens the browser's file chooser. Only for browsers. */
export const FileDropZone = ({
  accept,
  onSetFiles,
  labelMessage = defaultMessages.filePickerLabel,
}: FileDropZoneProps) => (
  <DropZone accept={accept} label={useMessageText(labelMessage)} onSetFiles={onSetFiles}>
    <Label aria-hidden message={labelMessage} />
  </DropZone>
)
