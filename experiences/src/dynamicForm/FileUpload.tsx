import { Button } from '@zelto/components/buttons/Button'
import { FieldError } from '@zelto/components/forms/FieldError'
import { useField } from '@zelto/components/forms/useField'
import { useTheme } from '@zelto/components/styled'
import { fontFamily } from '@zelto/components/text/typography'
import { useMessageName, useMessageText } from '@zelto/components/text/useMessageText'
import { chooseFile } from '@zelto/platform/fileChooser'
import { messages } from '@zelto/translations/enrollment'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { describedBy } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useId } from 'react'
import { useFormContext, useWatch } from 'react-hook-form'
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'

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

interface Props {
  /** The field that holds the address of the file. The file itself is held beside it. */
  name: string
  label?: ZeltoIntlMessage
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** Takes a picture or a PDF. Only web pages show it. */
export const FileUpload = ({ name, label, testID, style }: Props) => {
  const theme = useTheme()
  const text = useMessageText(label)
  const groupName = useMessageName(label)
  const { setValue } = useFormContext()
  const { onChange, error, ref } = useField(name)
  const fileField = `${name}_metadata`
  const file = useWatch({ name: fileField }) as File | undefined
  const fileId = useId()
  const errorId = useId()
  const isUnmounted = useIsUnmounted()
  const browse = async () => {
    const chosen = await chooseFile({ accept: 'image/*,application/pdf', id: 'imageUpload' })
    if (!chosen || isUnmounted()) return
    setValue(fileField, chosen)
    // Stays valid as long as the page: answers that were submitted before may still hold the address of another file.
    onChange(URL.createObjectURL(chosen))
  }
  const font = { color: theme.inputColor, fontFamily: fontFamily(theme, 'calloutBaseText') }
  return (
    <View
      role="group"
      accessibilityLabel={groupName || undefined}
      aria-describedby={describedBy(!!file && fileId, !!error && errorId)}
      testID={testID}
      style={style}
    >
      {text !== '' && (
        <Text
          style={{
            ...font,
            fontWeight: theme.calloutBaseTitleFontWeight as TextStyle['fontWeight'],
            fontSize: theme.calloutBaseTitleFontSize,
            lineHeight: theme.calloutBaseTitleLineHeight,
          }}
        >
          {text}
        </Text>
      )}
      <View style={styles.row}>
        <View aria-live="polite" style={[styles.box, { borderColor: theme.avatarBaseBorderColor }]}>
          <Text nativeID={fileId} style={{ ...font, fontSize: theme.textLabelLargeFontSize }}>
            {file?.name}
          </Text>
        </View>
        <Button
          ref={ref}
          appearance="outline"
          intent="secondary"
          labelMessage={messages.browseFiles}
          onPress={() => void browse()}
        />
      </View>
      <FieldError nativeID={errorId} message={error} />
    </View>
  )
}
