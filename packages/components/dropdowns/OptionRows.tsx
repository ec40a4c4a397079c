import { designTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { memo } from 'react'
import { FlatList, StyleSheet, Text, type ViewProps } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { type DropdownOption, type SpecialOption } from './options'

const styles = StyleSheet.create({
  label: {
    ...getFontFamilyAndWeight('Standard', '600'),
    fontSize: 16,
    marginLeft: 20,
    paddingVertical: 12,
    paddingRight: 20,
    borderBottomWidth: 1,
  },
})

interface RowProps extends ViewProps {
  option: DropdownOption | SpecialOption
  /** Whether the arrow keys have reached this row. */
  isActive: boolean
  onPress: () => void
}

const OptionRow = ({ option, isActive, onPress, ...row }: RowProps) => {
  const theme = useTheme()
  const label = useMessageText(option.label)
  return (
    <PressTarget {...row} aria-selected={isActive} onPress={onPress}>
      {({ pressed, hovered }) => {
        const isHighlighted = isActive || pressed
        if ('appearance' in option) return option.appearance({ pressed: isHighlighted })
        const colors = {
          color: theme.inputColor,
          borderBottomColor: theme.dividerColor,
          backgroundColor: isHighlighted || hovered ? designTokens.primitives.color.oxygenBlue100 : undefined,
        }
        return <Text style={[styles.label, colors]}>{label}</Text>
      }}
    </PressTarget>
  )
}

interface Props {
  options: DropdownOption[]
  /** The index of the row that the arrow keys have reached, or -1. */
  activeIndex: number
  /** Returns the props by which `useRowKeys` finds a row. */
  getRowProps: (index: number) => ViewProps
  onChoose: (option: DropdownOption) => void
}

/** The options of a dropdown, one below the other. Only those near the visible part are rendered. */
export const OptionRows = memo(({ options, activeIndex, getRowProps, onChoose }: Props) => (
  <FlatList
    // The arrow keys scroll the list, so the Tab key skips it.
    tabIndex={-1}
    // Among options, screen readers accept no other focusable element than a group.
    role="group"
    data={options}
    extraData={activeIndex}
    keyExtractor={(_, index) => String(index)}
    keyboardShouldPersistTaps="handled"
    initialNumToRender={15}
    windowSize={5}
    renderItem={({ item, index }) => (
      <OptionRow
        {...getRowProps(index)}
        option={item}
        isActive={index === activeIndex}
        onPress={() => onChoose(item)}
      />
    )}
  />
))
