import { AcceptedFileTypes } from '@zelto/components/capture/AcceptedFileTypes'
import { type EncodedFile } from '@zelto/components/capture/encodeFiles'
import { JsonFilePicker } from '@zelto/components/capture/JsonFilePicker'
import { useTheme } from '@zelto/components/styled'
import { Body } from '@zelto/components/text/textFamily'
import { focusFirstField } from '@zelto/platform/firstField'
import { isFocusLost } from '@zelto/platform/keyboardFocus'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type LabAttachment } from '@zelto/wire/labResults'
import { memo, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionHeading } from '../../staffViews/SectionHeading'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type SetEntry } from '../record/LabDataEntryState'
import { StyledButton } from './formParts'

const ACCEPTED = [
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
  /** Called with true and with false for each choice of files. */
  onReading: (isReading: boolean) => void
}

/** The copies of the laboratory's report. */
export const FileUploadSection = memo(({ files = [], setEntry, onReading }: Props) => {
  const { questionItemHeadingBorderColor } = useTheme()
  const isUnmounted = useIsUnmounted()
  const section = useRef<View>(null)
  const hasRemoved = useRef(false)
  useEffect(() => {
    // The button that was pressed went with its file.
    if (hasRemoved.current && isFocusLost()) focusFirstField(section.current)
    hasRemoved.current = false
  }, [files.length])

  const add = (chosen: EncodedFile[]) => {
    // Files may take a while to read. By then staff may have left this form, and be typing in another report.
    if (isUnmounted()) return
    const added = chosen.map(({ file, ...others }) => ({ ...others, data: file }))
    setEntry(entry => ({ ...entry, files: [...(entry.files ?? []), ...added] }))
  }
  // The second press of a double one would remove the next file, which has moved up.
  const remove = useSinglePress((removed: LabAttachment) => {
    hasRemoved.current = true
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
                onPress={() => remove(file)}
              />
            </View>
          ))}
        </View>
      ) : (
        <Body>{INVITATION}</Body>
      )}
      <JsonFilePicker
        accept={ACCEPTED}
        labelMessage={messages[files.length ? 'uploadMoreButton' : 'uploadButton']}
        setEncodedFiles={add}
        onReading={onReading}
      />
    </View>
  )
})
