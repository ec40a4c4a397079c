import { useContentHeight } from '@zelto/platform/contentHeight'
import { platformName } from '@zelto/platform/name'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { useId, useState } from 'react'
import { type StyleProp, StyleSheet, TextInput, type TextStyle, View } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { CharacterCount } from './CharacterCount'
import { useFocusOutline } from './useFocusOutline'
import { useInputField } from './useInputField'

const isBrowser = platformName === 'web'

const LEAST_HEIGHT = 110
const OUTLINE_WIDTH = 2
const PADDING = { vertical: 8, horizontal: isBrowser ? 12 : 8 }

const styles = StyleSheet.create({
  field: {
    ...getFontFamilyAndWeight('Standard', '300'),
    width: '100%',
    minHeight: LEAST_HEIGHT,
    paddingVertical: PADDING.vertical,
    paddingHorizontal: PADDING.horizontal,
    overflow: 'hidden',
    textAlignVertical: 'top',
    borderRadius: 4,
  },
})

interface Props {
  /** The name of the form's field that has the text. */
  name: string
  width?: number
  maxLength?: number
  /** Has no effect below 110. */
  minHeight?: number
  hideCharacterCountLabel?: boolean
  testID?: string
  style?: StyleProp<TextStyle>
}

/**
 * A field for notes in a form. Its height grows with the text, and the characters are counted below. Screen readers call it
 * "Notes", whatever its `name` is.
 */
export const GrowingTextbox = ({
  name,
  width = 389,
  maxLength = 1200,
  minHeight = LEAST_HEIGHT,
  hideCharacterCountLabel = false,
  testID = 'notes',
  style,
}: Props) => {
  const theme = useTheme()
  const countId = useId()
  const label = useMessageText(messages.notes)
  const { value, onChangeText, inputRef } = useInputField(name)
  const text = String(value ?? '')
  const { hasOutline, focusEvents } = useFocusOutline()

  const [contentHeight, setContentHeight] = useState(0)
  const measuringProps = useContentHeight(inputRef, setContentHeight)
  // Browsers measure the content without the borders, which are part of the height.
  const height = contentHeight + (isBrowser ? 2 * OUTLINE_WIDTH : 0)

  // The padding gets narrower by as much as the border gets wider, so the text doesn't move.
  const addedBorder = OUTLINE_WIDTH - theme.growingTextboxBorderWidth
  const outline = {
    outlineStyle: 'none' as 'solid',
    borderWidth: OUTLINE_WIDTH,
    borderColor: theme.inputFocusColor,
    paddingVertical: PADDING.vertical - addedBorder,
    paddingHorizontal: PADDING.horizontal - addedBorder,
  }

  return (
    <View style={{ width, maxWidth: '100%' }}>
      <TextInput
        {...fieldAccessibility({ name: label })}
        aria-describedby={hideCharacterCountLabel ? undefined : countId}
        {...measuringProps}
        {...focusEvents}
        ref={inputRef}
        multiline
        scrollEnabled={false}
        maxLength={maxLength}
        testID={testID}
        value={text}
        onChangeText={onChangeText}
        style={[
          styles.field,
          {
            fontSize: theme.growingTextboxFontSize,
            borderStyle: theme.growingTextboxBorderStyle as 'solid',
            borderWidth: theme.growingTextboxBorderWidth,
            borderColor: theme.growingTextboxBorderColor,
            backgroundColor: theme.growingTextboxBackgroundColor,
          },
          style,
          { height: Math.max(height, minHeight) },
          isBrowser && hasOutline && outline,
        ]}
      />
      {!hideCharacterCountLabel && (
        <CharacterCount nativeID={countId} count={text.length} maximum={maxLength} />
      )}
    </View>
  )
}
