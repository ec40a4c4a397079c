import { moveFocus } from '@zelto/platform/keyboardFocus'
import { textPress } from '@zelto/platform/textPress'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/messages'
import { useEffect, useRef, useState } from 'react'
import { Text, View } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'

/** About the width of a character. */
const CHARACTER = 7

/** As long as its room isn't known, the text takes a whole line. */
const EMPTY_LINE = ' '.repeat(200)

/** A text that is cut to about one line, until more is asked for. */
export const ShowMoreText = ({ value }: { value: string }) => {
  const theme = useTheme()
  const showMore = useMessageText(messages['sectionTable.sectionRow.showMore'])
  const view = useRef<View>(null)
  /** How many characters have room. */
  const [budget, setBudget] = useState(0)
  const [isExpanded, setExpanded] = useState(false)
  useEffect(() => {
    // The link that had the focus is gone.
    if (isExpanded) moveFocus(view.current)
  }, [isExpanded])
  const isWhole = isExpanded || value.length < budget
  const cutText = budget ? `${value.slice(0, budget - 1)}..........` : EMPTY_LINE
  return (
    <View ref={view} tabIndex={-1}>
      <Text
        onLayout={({ nativeEvent }) => {
          if (!budget) setBudget(nativeEvent.layout.width / CHARACTER)
        }}
        style={{
          ...getFontFamilyAndWeight('Standard', '300'),
          width: '100%',
          fontSize: theme.sectionRowTextFontSize,
          lineHeight: theme.sectionRowTextLineHeight,
          color: theme.sectionRowTextFontColor,
        }}
      >
        {isWhole ? value : cutText}
        {!isWhole && (
          <Text
            {...textPress(() => setExpanded(true))}
            testID="show-more-button"
            style={{
              ...getFontFamilyAndWeight('Standard', 'bold'),
              fontSize: theme.showMoreFontSize,
              color: theme.showMoreFontColor,
            }}
          >
            {showMore}
          </Text>
        )}
      </Text>
    </View>
  )
}
