import { SearchIcon } from '@zelto/icons/svgIconsIndex'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'

/** The radius of the outer corners of the button and the text field beside it. */
export const CORNER_RADIUS = 4

interface Props {
  disabled: boolean
  onPress: () => void
}

/** The button on the left of a `SearchBox`. */
export const SearchButton = ({ disabled, onPress }: Props) => {
  const theme = useTheme()
  const color = disabled ? theme.buttonDisabledBackgroundColor : theme.buttonPrimaryBackgroundColor
  return (
    <PressTarget
      accessibilityLabel={useMessageText(messages.search)}
      disabled={disabled}
      onPress={onPress}
      style={{
        alignSelf: 'stretch',
        alignItems: 'center',
        justifyContent: 'center',
        minHeight: 40,
        paddingVertical: 8,
        paddingHorizontal: 12,
        borderWidth: 1,
        borderColor: color,
        backgroundColor: color,
        borderTopLeftRadius: CORNER_RADIUS,
        borderBottomLeftRadius: CORNER_RADIUS,
      }}
    >
      <SearchIcon />
    </PressTarget>
  )
}
