import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { containsText } from '@zelto/utils/texts'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { type ReactNode } from 'react'
import { type IntlShape } from 'react-intl'

export type OptionValue = string | number

export interface DropdownOption {
  /** What is reported when the option is chosen. The text "1" and the number 1 are two values. */
  value: OptionValue
  label: ZeltoIntlMessage
}

/** An option that draws its own row, such as the one that adds the typed text. */
export interface SpecialOption extends DropdownOption {
  appearance: (state: { pressed: boolean }) => ReactNode
  /** Whether it is listed now. */
  shouldDisplay: () => boolean
}

export type OptionFilter = (option: DropdownOption, searchText: string) => boolean

/** The option that a value selects. An empty value selects none. */
export const getOrCreateCustomOption = (
  value: unknown,
  options: readonly DropdownOption[],
  allowCustomValues = false,
): DropdownOption | undefined => {
  if (!value) return undefined
  return (
    options.find(option => option.value === value) ??
    (allowCustomValues ? { value: value as OptionValue, label: String(value) } : undefined)
  )
}

/** Whether an option is listed for the search text. Only a searchable dropdown looks for the text in the label. */
export const searchFilter = (
  option: DropdownOption,
  intl: IntlShape,
  searchText: string,
  searchable?: boolean,
  filterFunction?: OptionFilter,
) => {
  if (filterFunction && !filterFunction(option, searchText)) return false
  if (!searchable || !searchText) return true
  return containsText(formatMessageCreator(intl)(option.label), searchText)
}
