import { ActiveCheckmarkPathIcon, InActiveCheckmarkPathIcon } from '@zelto/icons/svgIconsIndex'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useState } from 'react'
import { Text, type ViewStyle } from 'react-native'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'

export const Status = { Active: 'active', Inactive: 'inactive', Disabled: 'disabled' } as const

export interface FilterCategory {
  id: string
  title: MessageDescriptor
  status: (typeof Status)[keyof typeof Status]
}

interface FilterProps {
  singleFilterCategory: FilterCategory
  index: number
  toggleSingleFilter: (index: number) => void
  testID?: string
}

export const BinaryFilter = ({ singleFilterCategory, index, toggleSingleFilter, testID }: FilterProps) => {
  const theme = useTheme()
  const { title, status } = singleFilterCategory
  const isActive = status === Status.Active
  const disabled = status === Status.Disabled
  const CheckIcon = isActive ? ActiveCheckmarkPathIcon : InActiveCheckmarkPathIcon
  return (
    <PressTarget
      accessibilityRole="checkbox"
      aria-checked={isActive}
      {...{ disabled, testID }}
      onPress={() => toggleSingleFilter(index)}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        minHeight: 34,
        marginRight: 12,
        paddingVertical: 8,
        paddingHorizontal: 15,
        columnGap: 7,
        backgroundColor: theme.binaryFilterBackgroundColor,
        borderStyle: theme.binaryFilterBorderStyle as ViewStyle['borderStyle'],
        borderWidth: theme.binaryFilterBorderWidth,
        borderColor: theme.binaryFilterBorderColor,
        borderRadius: theme.binaryFilterBorderRadius,
      }}
    >
      <CheckIcon />
      <Text
        style={{
          ...getFontFamilyAndWeight('Standard', 'normal'),
          flexShrink: 1,
          color: disabled ? theme.binaryFilterDisabledTextColor : theme.binaryFilterTextColor,
          fontSize: theme.binaryFilterTitleFontSize,
          lineHeight: theme.binaryFilterTitleLineHeight,
        }}
      >
        {useMessageText(title)}
      </Text>
    </PressTarget>
  )
}

interface BarProps {
  /** Read when the bar is first shown. */
  filterCategories?: readonly FilterCategory[]
  /** Gets the active ones after each change. */
  onFilterChange: (active: FilterCategory[]) => void
  selectMessage?: MessageDescriptor
  deselectMessage?: MessageDescriptor
}

/** Filters to switch on and off, one by one or all at once. */
export const GenericFilterBar = ({
  filterCategories = [],
  onFilterChange,
  selectMessage = messages['genericFilterBar.select'],
  deselectMessage = messages['genericFilterBar.deselect'],
}: BarProps) => {
  const theme = useTheme()
  const [categories, setCategories] = useState(filterCategories)
  const isAllOn = categories.every(({ status }) => status === Status.Active || status === Status.Disabled)

  const change = (statusOf: (category: FilterCategory, index: number) => FilterCategory['status']) => {
    const changed = categories.map((category, index) =>
      category.status === Status.Disabled ? category : { ...category, status: statusOf(category, index) },
    )
    setCategories(changed)
    onFilterChange(changed.filter(({ status }) => status === Status.Active))
  }
  const toggle = (pressed: number) =>
    change(({ status }, index) => {
      if (index !== pressed) return status
      return status === Status.Active ? Status.Inactive : Status.Active
    })

  return (
    <Row style={{ flexWrap: 'wrap', rowGap: 8 }}>
      {categories.map((category, index) => (
        <BinaryFilter
          key={category.id}
          testID={category.id}
          singleFilterCategory={category}
          index={index}
          toggleSingleFilter={toggle}
        />
      ))}
      <PressTarget onPress={() => change(() => (isAllOn ? Status.Inactive : Status.Active))}>
        <Text
          style={{
            ...getFontFamilyAndWeight('Standard', 'bold'),
            paddingVertical: 8,
            color: theme.genericFilterSelectTextColor,
            fontSize: theme.binaryFilterTitleFontSize,
            lineHeight: theme.binaryFilterTitleLineHeight,
          }}
        >
          {useMessageText(isAllOn ? deselectMessage : selectMessage)}
        </Text>
      </PressTarget>
    </Row>
  )
}
