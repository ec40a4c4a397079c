import { DropZone } from '@zelto/platform/dropZone'
import { type MessageDescriptor } from '@zelto/translations/message'
import { styled } from '../styled'
import { Body } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'
import { labelMessage as defaults } from './AcceptedFileTypes'

const Label = styled(Body)(({ theme }) => ({
  padding: 12,
  color: theme.filePickerTextColor,
  fontWeight: theme.filePickerTextFontWeight,
}))

export interface FileDropZoneProps {
  /** The accepted endings of file names, normally some of `AcceptedFileTypes`. */
  accept: readonly string[]
  /** Called only with at least one accepted file. */
  onSetFiles: (files: File[]) => void
  labelMessage?: MessageDescriptor
}

/** Takes files that are dropped or chosen. Only web pages show it. */
export const FileDropZone = ({
  accept,
  onSetFiles,
  labelMessage = defaults.filePickerLabel,
}: FileDropZoneProps) => (
  <DropZone accept={accept} label={useMessageText(labelMessage)} onSetFiles={onSetFiles}>
    <Label aria-hidden message={labelMessage} />
  </DropZone>
)
