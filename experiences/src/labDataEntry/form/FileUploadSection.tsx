import { AcceptedFileTypes } from '@zelto/components/capture/AcceptedFileTypes'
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
import { type FormAttachment } from '../record/LabDataEntryState'
import { StyledButton } from './formParts'

const ACCEPTED = [
  AcceptedFileTypes.pdf,
  AcceptedFileTypes.png,
  AcceptedFileTypes.jpg,
  AcceptedFileTypes.jpeg,
  AcceptedFileTypes.gif,
]

const FILES = 'Files'
const INVITATION = 'Please upload the images/PDFs associated with this result set'

const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, borderBottomWidth: 1 },
  title: { flex: 1, overflowWrap: 'anywhere' } as object,
})

interface Props {
  attachments?: FormAttachment[]
  setAttachments: (attachments: FormAttachment[]) => void
  removedAttachments?: LabAttachment[]
  setRemovedAttachments: (attachments: LabAttachment[]) => void
  /** Called with true and with false for each choice of files. */
  onReading?: (isReading: boolean) => void
}

/** The copies of the laboratory's report. */
export const FileUploadSection = memo(
  ({
    attachments = [],
    setAttachments,
    removedAttachments = [],
    setRemovedAttachments,
    onReading,
  }: Props) => {
    const { questionItemHeadingBorderColor } = useTheme()
    const section = useRef<View>(null)
    const { length } = attachments
    const hasRemoved = useRef(false)
    useEffect(() => {
      // The button that was pressed went with its file.
      if (hasRemoved.current && isFocusLost()) focusFirstField(section.current)
      hasRemoved.current = false
    }, [length])
    // Several choices may be read at the same time, and staff may have left the form by then.
    const latest = useRef(attachments)
    useEffect(() => {
      latest.current = attachments
    })
    const isUnmounted = useIsUnmounted()
    const change = (changed: FormAttachment[]) => {
      if (isUnmounted()) return
      latest.current = changed
      setAttachments(changed)
    }
    // The second press of a double one would take off the next file, which has moved up.
    const remove = useSinglePress((removed: FormAttachment) => {
      hasRemoved.current = true
      change(latest.current.filter(each => each !== removed))
      if (removed.url) setRemovedAttachments([...removedAttachments, removed])
    })
    return (
      <View ref={section} style={styles.section}>
        <SectionHeading message={FILES} />
        {length ? (
          <View>
            {attachments.map((attachment, index) => (
              <View key={index} style={[styles.row, { borderBottomColor: questionItemHeadingBorderColor }]}>
                <Body style={styles.title}>{attachment.title}</Body>
                <StyledButton
                  intent="tertiary"
                  size="small"
                  labelMessage={messages.removeButton}
                  onPress={() => remove(attachment)}
                />
              </View>
            ))}
          </View>
        ) : (
          <Body>{INVITATION}</Body>
        )}
        <JsonFilePicker
          accept={ACCEPTED}
          labelMessage={messages[length ? 'uploadMoreButton' : 'uploadButton']}
          setEncodedFiles={files => change([...latest.current, ...files])}
          onReading={onReading}
        />
      </View>
    )
  },
)
