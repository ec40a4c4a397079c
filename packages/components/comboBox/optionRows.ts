// The options of a `ComboBox` or a `SearchBox`: elements that the caller passes as children, and that become rows of the pane.

import { Children, isValidElement, type ReactElement, type ReactNode } from 'react'
import { type StyleProp, type ViewStyle } from 'react-native'

/** What the caller learns when the person chooses a row. */
export type ChosenValue = string | number

/** The properties that the pane reads of each row. */
interface OptionRowProps {
  value?: ChosenValue
  /** Identifies the row in the list. By default its `value` does. */
  childKey?: string | number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export type OptionRow = ReactElement<OptionRowProps>

/** Returns the children that can be rows. Plain texts and empty children can't. */
export const getOptionRows = (children: ReactNode): OptionRow[] =>
  Children.toArray(children).filter(child => isValidElement<OptionRowProps>(child))

/** Returns what identifies a row in its list, as the `key` for React. */
export const getRowKey = ({ props }: OptionRow, index: number) => props.childKey ?? props.value ?? index

/** Returns the `value` of a row, or its children, which are then a text. An empty `value` and 0 count as none. */
export const getOptionValue = ({ props }: OptionRow) => (props.value || props.children) as ChosenValue
