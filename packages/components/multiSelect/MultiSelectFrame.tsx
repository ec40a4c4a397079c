import { type ReactNode, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../styled'

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', minHeight: 35, overflow: 'hidden' },
})

interface Props {
  /** The name of the field for screen readers. */
  label: string
  isListOpen: boolean
  disabled: boolean
  ref: Ref<View>
  children: ReactNode
}

/** The frame around the field of a `MultiSelect`. Its border shows whether the list is open. */
export const MultiSelectFrame = ({ label, isListOpen, disabled, ref, children }: Props) => {
  const theme = useTheme()
  const openBorder = {
    borderWidth: theme.multiselectFocusedMainBorderWidth,
    borderColor: theme.inputFocusColor,
  }
  const closedBorder = {
    borderWidth: theme.multiselectMainBorderWidth,
    borderColor: theme.multiselectMainBorderColor,
    // Makes up for the thicker border of the open field, so that nothing moves.
    padding: 1,
  }
  return (
    <View
      ref={ref}
      role="group"
      accessibilityLabel={label}
      // Lets `moveFocus` focus the frame.
      tabIndex={-1}
      pointerEvents={disabled ? 'none' : 'auto'}
      style={[
        styles.frame,
        {
          borderStyle: theme.multiselectMainBorderStyle as 'solid',
          borderRadius: theme.multiselectMainBorderRadius,
          backgroundColor: disabled ? theme.inputDisabledBackgroundColor : undefined,
        },
        isListOpen ? openBorder : closedBorder,
      ]}
    >
      {children}
    </View>
  )
}
