import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useState } from 'react'
import { Text } from 'react-native'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { BinaryFilter, type FilterCategory, Status } from './BinaryFilter'

interface Props {
  /** The filters as they are at first. Later changes have no effect. */
  filterCategories?: readonly FilterCategory[]
  /** Called with all active filters each time that the person changes one. */
  onFilterChange: (activeFilters: FilterCategory[]) => void
  /** The label of the button that turns all filters on. */
  selectMessage?: MessageDescriptor
  /** The label of the same button when it turns them off. */
  deselectMessage?: MessageDescriptor
}

/** A row of filters, each of which can be turned on or off, and a button that does this with all of them. */
export const GenericFilterBar = ({
  filterCategories = [],
  onFilterChange,
  selectMessage = messages['genericFilterBar.select'],
  deselectMessage = messages['genericFilterBar.deselect'],
}: Props) => {
  const theme = useTheme()
  const [filters, setFilters] = useState(filterCategories)
  const isAllActive = filters.every(({ status }) => status === Status.Active || status === Status.Disabled)
  const toggleAllLabel = useMessageText(isAllActive ? deselectMessage : selectMessage)

  const changeFilters = (changedFilters: FilterCategory[]) => {
    setFilters(changedFilters)
    onFilterChange(changedFilters.filter(({ status }) => status === Status.Active))
  }
  /** Only called for filters that can be changed: `BinaryFilter` ignores presses on the others. */
  const toggleFilter = (pressedIndex: number) =>
    changeFilters(
      filters.map((filter, index) => {
        if (index !== pressedIndex) return filter
        return { ...filter, status: filter.status === Status.Active ? Status.Inactive : Status.Active }
      }),
    )
  const toggleAll = () => {
    const status = isAllActive ? Status.Inactive : Status.Active
    changeFilters(filters.map(filter => (filter.status === Status.Disabled ? filter : { ...filter, status })))
  }

  return (
    <Row style={{ flexWrap: 'wrap', rowGap: 8 }}>
      {filters.map((filter, index) => (
        <BinaryFilter
          key={filter.id}
          testID={filter.id}
          singleFilterCategory={filter}
          index={index}
          toggleSingleFilter={toggleFilter}
        />
      ))}
      <PressTarget onPress={toggleAll}>
        <Text
          style={{
            ...getFontFamilyAndWeight('Standard', 'bold'),
            paddingVertical: 8,
            color: theme.genericFilterSelectTextColor,
            fontSize: theme.binaryFilterTitleFontSize,
            lineHeight: theme.binaryFilterTitleLineHeight,
          }}
        >
          {toggleAllLabel}
        </Text>
      </PressTarget>
    </Row>
  )
}
