import { useAnnounced } from '@zelto/platform/announcements'
import { useContentHeight } from '@zelto/platform/contentHeight'
import { platformName } from '@zelto/platform/name'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { useId, useState } from 'react'
import { type StyleProp, Text, TextInput, type TextStyle, View } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { useInputField } from './useInputField'

const isBrowser = platformName === 'web'

/** The wider border takes the place of some padding, so that the text doesn't move. */
const focused = {
  outlineStyle: 'none' as 'solid',
  borderWidth: 2,
  paddingVertical: 7,
  paddingHorizontal: 11,
}

// What browsers measure leaves out the border, which is part of the height.
const BORDERS = isBrowser ? 2 * focused.borderWidth : 0

interface CountProps {
  nativeID: string
  count: number
  maximum: number
}

/** Screen readers are told when nothing more can be typed. */
const CharacterCount = ({ nativeID, count, maximum }: CountProps) => {
  const theme = useTheme()
  const text = useMessageText({ message: messages.characterCount, values: { count, maximum } })
  const isFull = count >= maximum
  const announced = useAnnounced(isFull ? text : undefined)
  return (
    <Text
      {...(isFull && announced)}
      nativeID={nativeID}
      style={{
        ...getFontFamilyAndWeight('Standard', '100'),
        marginTop: 8,
        fontSize: theme.characterCountFontSize,
        color: isFull ? theme.characterCountWarningTextColor : theme.characterCountTextColor,
      }}
    >
      {text}
    </Text>
  )
}

interface Props {
  name: string
  width?: number
  maxLength?: number
  minHeight?: number
  hideCharacterCountLabel?: boolean
  testID?: string
  style?: StyleProp<TextStyle>
}

/** A field of the form around it that grows with its text, and counts the characters. */
export const GrowingTextbox = ({
  name,
  width = 389,
  maxLength = 1200,
  minHeight = 110,
  hideCharacterCountLabel = false,
  testID = 'notes',
  style,
}: Props) => {
  const theme = useTheme()
  const countId = useId()
  const label = useMessageText(messages.notes)
  const { value, onChangeText, inputRef } = useInputField(name)
  const text = String(value ?? '')
  const [contentHeight, setContentHeight] = useState(0)
  const growing = useContentHeight(inputRef, setContentHeight)
  const [isFocused, setFocused] = useState(false)
  const [isMarked, setMarked] = useState(false)
  useTimeout(() => setMarked(false), isMarked && !isFocused ? 150 : null)
  return (
    <View style={{ width, maxWidth: '100%' }}>
      <TextInput
        {...fieldAccessibility({ name: label })}
        aria-describedby={hideCharacterCountLabel ? undefined : countId}
        {...growing}
        ref={inputRef}
        multiline
        scrollEnabled={false}
        maxLength={maxLength}
        testID={testID}
        value={text}
        onChangeText={onChangeText}
        onFocus={() => {
          setFocused(true)
          setMarked(true)
        }}
        onBlur={() => setFocused(false)}
        style={[
          {
            ...getFontFamilyAndWeight('Standard', '300'),
            width: '100%',
            minHeight: 110,
            paddingVertical: 8,
            paddingHorizontal: isBrowser ? 12 : 8,
            overflow: 'hidden',
            textAlignVertical: 'top',
            fontSize: theme.growingTextboxFontSize,
            borderStyle: theme.growingTextboxBorderStyle as 'solid',
            borderWidth: theme.growingTextboxBorderWidth,
            borderColor: theme.growingTextboxBorderColor,
            borderRadius: 4,
            backgroundColor: theme.growingTextboxBackgroundColor,
          },
          style,
          { height: Math.max(contentHeight + BORDERS, minHeight) },
          isBrowser && isMarked && { ...focused, borderColor: theme.inputFocusColor },
        ]}
      />
      {!hideCharacterCountLabel && (
        <CharacterCount nativeID={countId} count={text.length} maximum={maxLength} />
      )}
    </View>
  )
}
