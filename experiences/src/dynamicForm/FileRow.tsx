import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { FieldError } from '@zelto/components/forms/FieldError'
import { useTheme } from '@zelto/components/styled'
import { fontFamily } from '@zelto/components/text/typography'
import { chooseFile } from '@zelto/platform/fileChooser'
import { messages } from '@zelto/translations/enrollment'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { isCardFile } from '../insurance/isCardFile'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, marginTop: 8 },
  box: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 160,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 10,
  },
})

interface Props extends Omit<ButtonProps, 'labelMessage' | 'intent' | 'onPress'> {
  file: File | undefined
  /** The element id for the name of the file. A group around the row can refer to it by `aria-describedby`. */
  fileId: string
  /** Called with the new file, but not if the person cancels, or if the file is empty or too large. */
  onChoose: (file: File) => void
}

/**
 * The name of the chosen file, and a button that opens the browser's file chooser. All files that forms ask for are pictures or
 * PDFs of an insurance card.
 */
export const FileRow = ({ file, fileId, onChoose, ...button }: Props) => {
  const theme = useTheme()
  const isUnmounted = useIsUnmounted()
  const [isRefused, setRefused] = useState(false)

  const openFileChooser = async () => {
    const chosenFile = await chooseFile({ accept: 'image/*,application/pdf', id: 'imageUpload' })
    if (!chosenFile || isUnmounted()) return
    const isAccepted = isCardFile(chosenFile)
    setRefused(!isAccepted)
    if (isAccepted) onChoose(chosenFile)
  }
  return (
    <>
      <View style={styles.row}>
        <View aria-live="polite" style={[styles.box, { borderColor: theme.avatarBaseBorderColor }]}>
          <Text
            nativeID={fileId}
            style={{
              color: theme.inputColor,
              fontFamily: fontFamily(theme, 'calloutBaseText'),
              fontSize: theme.textLabelLargeFontSize,
            }}
          >
            {file?.name}
          </Text>
        </View>
        <Button
          {...button}
          intent="secondary"
          labelMessage={messages.browseFiles}
          onPress={() => void openFileChooser()}
        />
      </View>
      <FieldError message={isRefused ? messages.cardFileRefused : undefined} />
    </>
  )
}
