import { moveFocus } from '@zelto/platform/keyboardFocus'
import { textPress } from '@zelto/platform/textPress'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { useEffect, useRef, useState } from 'react'
import { Text, View } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'

/**
 * The estimated width of a character. Most are narrower, which leaves room in the line for the dots and the link after the cut
 * text. With a large text size, the cut text takes more than one line.
 */
const CHARACTER_WIDTH = 7

/** Between the cut text and the link. */
const DOTS = '.'.repeat(10)

/** Shown with the link until the width is measured, so that the text already takes the whole line. */
const BLANK_LINE = ' '.repeat(200)

/** A text that is cut to about one line, with a link that shows the rest. */
export const ShowMoreText = ({ value }: { value: string }) => {
  const theme = useTheme()
  const linkText = useMessageText(messages['sectionTable.sectionRow.showMore'])
  const view = useRef<View>(null)
  /** How many characters fit into the line: 0 until the first layout. Later changes of the width don't count. */
  const [maxCharacters, setMaxCharacters] = useState(0)
  const [isExpanded, setExpanded] = useState(false)
  useEffect(() => {
    // The link disappears, and the focus with it.
    if (isExpanded) moveFocus(view.current)
  }, [isExpanded])

  const isMeasured = maxCharacters > 0
  const isCut = !isExpanded && (!isMeasured || value.length >= maxCharacters)
  const cutText = isMeasured ? `${value.slice(0, maxCharacters - 1)}${DOTS}` : BLANK_LINE
  return (
    <View ref={view} tabIndex={-1}>
      <Text
        onLayout={({ nativeEvent }) => {
          if (!isMeasured) setMaxCharacters(nativeEvent.layout.width / CHARACTER_WIDTH)
        }}
        style={{
          ...getFontFamilyAndWeight('Standard', '300'),
          width: '100%',
          fontSize: theme.sectionRowTextFontSize,
          lineHeight: theme.sectionRowTextLineHeight,
          color: theme.sectionRowTextFontColor,
        }}
      >
        {isCut ? cutText : value}
        {isCut && (
          <Text
            {...textPress(() => setExpanded(true))}
            testID="show-more-button"
            style={{
              ...getFontFamilyAndWeight('Standard', 'bold'),
              fontSize: theme.showMoreFontSize,
              color: theme.showMoreFontColor,
            }}
          >
            {linkText}
          </Text>
        )}
      </Text>
    </View>
  )
}
