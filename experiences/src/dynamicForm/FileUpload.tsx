import { FieldError } from '@zelto/components/forms/FieldError'
import { useField } from '@zelto/components/forms/useField'
import { useTheme } from '@zelto/components/styled'
import { fontFamily } from '@zelto/components/text/typography'
import { useMessageName, useMessageText } from '@zelto/components/text/useMessageText'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { describedBy } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { useId } from 'react'
import { useFormContext, useWatch } from 'react-hook-form'
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { FileRow } from './FileRow'

interface Props {
  /**
   * The path of the field with the local address of the file. The field with the file itself is called the same, with
   * "_metadata" behind.
   */
  name: string
  label?: ZeltoIntlMessage
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** Lets the person choose a picture or a PDF of their insurance card. Only web pages show this question. */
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
            color: theme.inputColor,
            fontFamily: fontFamily(theme, 'calloutBaseText'),
            fontWeight: theme.calloutBaseTitleFontWeight as TextStyle['fontWeight'],
            fontSize: theme.calloutBaseTitleFontSize,
            lineHeight: theme.calloutBaseTitleLineHeight,
          }}
        >
          {text}
        </Text>
      )}
      <FileRow
        ref={ref}
        appearance="outline"
        {...{ file, fileId }}
        onChoose={chosen => {
          setValue(fileField, chosen)
          // The address is never revoked, so it stays valid until the web page is closed. Answers that were submitted earlier
          // may still have it.
          onChange(URL.createObjectURL(chosen))
        }}
      />
      <FieldError nativeID={errorId} message={error} />
    </View>
  )
}
