/*
 * Shows one side of the card as a labelled group, without keeping the photo: `file` comes from the
 * caller, and a new choice goes back through `onChoose`.
 */
import { TessorLabel } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { FileRow } from '../../dynamicForm/FileRow'

const styles = StyleSheet.create({ side: { width: '100%' } })

interface Props {
  label: MessageDescriptor
  file: File | undefined
  onChoose: (file: File) => void
}

/** Lets the applicant choose the photo for one side of the insurance card. */
export const CardSide = ({ label, file, onChoose }: Props) => {
  const name = useMessageText(label)
  // The group refers to this id only while there is a file; `FileRow` gets it in both cases.
  const fileId = useId()
  return (
    <View
      role="group"
      accessibilityLabel={name}
      aria-describedby={file ? fileId : undefined}
      style={styles.side}
    >
      <TessorLabel size="large" weight="bold">
        {name}
      </TessorLabel>
      <FileRow size="small" {...{ file, fileId, onChoose }} />
    </View>
  )
}
