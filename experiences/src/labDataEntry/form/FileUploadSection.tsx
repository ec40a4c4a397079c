import { AcceptedFileTypes } from '@zelto/components/capture/AcceptedFileTypes'
import { type EncodedFile } from '@zelto/components/capture/encodeFiles'
import { JsonFilePicker } from '@zelto/components/capture/JsonFilePicker'
import { useTheme } from '@zelto/components/styled'
import { Body } from '@zelto/components/text/textFamily'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type LabAttachment } from '@zelto/wire/labResults'
import { memo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionHeading } from '../../staffViews/SectionHeading'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type SetEntry } from '../record/LabDataEntryState'
import { useFocusAfterChange } from '../useFocusAfterChange'
import { StyledButton } from './formParts'

const ACCEPTED_TYPES = [
  AcceptedFileTypes.pdf,
  AcceptedFileTypes.png,
  AcceptedFileTypes.jpg,
  AcceptedFileTypes.jpeg,
  AcceptedFileTypes.gif,
]

const HEADING = 'Files'
const INVITATION = 'Please upload the images/PDFs associated with this result set'

const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, borderBottomWidth: 1 },
  title: { flex: 1, overflowWrap: 'anywhere' } as object,
})

interface Props {
  files?: LabAttachment[]
  setEntry: SetEntry
  /** Called with true while chosen files are being read, and with false when all of them were read. */
  setReadingFiles: (isReading: boolean) => void
}

/** The files of a report, which are copies of what the laboratory has sent. Staff can add and remove them. */
export const FileUploadSection = memo(({ files = [], setEntry, setReadingFiles }: Props) => {
  const { questionItemHeadingBorderColor } = useTheme()
  const isUnmounted = useIsUnmounted()
  const section = useRef<View>(null)
  const [removalCount, setRemovalCount] = useState(0)
  // Removing the file at the end of the list also removes the pressed button, which had the focus.
  useFocusAfterChange(section, removalCount)

  // Staff may choose more files while others are still being read.
  const pendingReads = useRef(0)
  const countPendingReads = (isStarting: boolean) => {
    pendingReads.current += isStarting ? 1 : -1
    setReadingFiles(pendingReads.current > 0)
  }
  const addFiles = (encodedFiles: EncodedFile[]) => {
    // Reading large files takes a while. If staff have left this form meanwhile, `entry` may already be another report.
    if (isUnmounted()) return
    const added = encodedFiles.map(({ file, ...others }) => ({ ...others, data: file }))
    setEntry(entry => ({ ...entry, files: [...(entry.files ?? []), ...added] }))
  }
  // After a removal, the next file moves to the same place. Without `useSinglePress`, a double click would remove both.
  const removeFile = useSinglePress((removed: LabAttachment) => {
    setRemovalCount(count => count + 1)
    setEntry(entry => ({ ...entry, files: entry.files?.filter(file => file !== removed) }))
  })
  return (
    <View ref={section} style={styles.section}>
      <SectionHeading message={HEADING} />
      {files.length ? (
        <View>
          {files.map((file, index) => (
            <View key={index} style={[styles.row, { borderBottomColor: questionItemHeadingBorderColor }]}>
              <Body style={styles.title}>{file.title}</Body>
              <StyledButton
                intent="tertiary"
                size="small"
                labelMessage={messages.removeButton}
                onPress={() => removeFile(file)}
              />
            </View>
          ))}
        </View>
      ) : (
        <Body>{INVITATION}</Body>
      )}
      <JsonFilePicker
        accept={ACCEPTED_TYPES}
        labelMessage={messages[files.length ? 'uploadMoreButton' : 'uploadButton']}
        setEncodedFiles={addFiles}
        onReading={countPendingReads}
      />
    </View>
  )
})
