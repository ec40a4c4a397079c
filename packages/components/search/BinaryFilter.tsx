/*
 * Shows one filter as a checkbox button, and defines the filter type and the statuses that the bar
 * shares with it. The button keeps no state: it draws the `status` it is given, and a press only
 * reports the filter's `index`. `GenericFilterBar` then works out the new status and passes a
 * changed filter back, which redraws the button.
 */
import { ActiveCheckmarkPathIcon, InActiveCheckmarkPathIcon } from '@zelto/icons/svgIconsIndex'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, Text, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'

/** Whether a filter is on, off, or can't be changed. */
export const Status = { Active: 'active', Inactive: 'inactive', Disabled: 'disabled' } as const

/** A filter of a `GenericFilterBar`. */
export interface FilterCategory {
  /**
   * Must be unique within a bar, which uses it as the React key and as the `testID` of the button.
   */
  id: string
  title: MessageDescriptor
  /**
   * The type is the union of the values in `Status`, so the plain text 'active' fits as well as
   * `Status.Active`.
   */
  status: (typeof Status)[keyof typeof Status]
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 34,
    marginRight: 12,
    paddingVertical: 8,
    paddingHorizontal: 15,
    columnGap: 7,
  },
  title: { ...getFontFamilyAndWeight('Standard', 'normal'), flexShrink: 1 },
})

interface Props {
  /** The filter itself. */
  singleFilterCategory: FilterCategory
  /** The position of the filter in the bar, with which `toggleSingleFilter` is called. */
  index: number
  /**
   * Gets a position, not an `id`, so `index` has to match the caller's current array of filters.
   */
  toggleSingleFilter: (index: number) => void
  testID?: string
}

/** A button that turns a filter on or off. */
export const BinaryFilter = ({ singleFilterCategory: filter, index, toggleSingleFilter, testID }: Props) => {
  const theme = useTheme()
  const isActive = filter.status === Status.Active
  // A disabled filter isn't active either: it gets the inactive icon and `aria-checked` false, and
  // differs from an inactive one by its text colour and by ignoring presses.
  const isDisabled = filter.status === Status.Disabled
  const CheckIcon = isActive ? ActiveCheckmarkPathIcon : InActiveCheckmarkPathIcon
  return (
    <PressTarget
      accessibilityRole="checkbox"
      aria-checked={isActive}
      disabled={isDisabled}
      testID={testID}
      onPress={() => toggleSingleFilter(index)}
      style={[
        styles.button,
        {
          backgroundColor: theme.binaryFilterBackgroundColor,
          borderStyle: theme.binaryFilterBorderStyle as ViewStyle['borderStyle'],
          borderWidth: theme.binaryFilterBorderWidth,
          borderColor: theme.binaryFilterBorderColor,
          borderRadius: theme.binaryFilterBorderRadius,
        },
      ]}
    >
      <CheckIcon />
      <Text
        style={[
          styles.title,
          {
            color: isDisabled ? theme.binaryFilterDisabledTextColor : theme.binaryFilterTextColor,
            fontSize: theme.binaryFilterTitleFontSize,
            lineHeight: theme.binaryFilterTitleLineHeight,
          },
        ]}
      >
        {useMessageText(filter.title)}
      </Text>
    </PressTarget>
  )
}
