import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ReactNode } from 'react'

export type OptionValue = string | number

export interface DropdownOption {
  /** Identifies the option, and is reported when it is chosen. Never 0 or "", which stand for an empty field. */
  value: OptionValue
  label: ZeltoIntlMessage
}

/** An option that draws its own row, such as "Add …" for the typed text. */
export interface SpecialOption extends DropdownOption {
  appearance: (state: { pressed: boolean }) => ReactNode
  /** Whether to show the option now. */
  shouldDisplay: () => boolean
}

export type OptionFilter = (option: DropdownOption, searchText: string) => boolean

interface OptionSources {
  options: readonly DropdownOption[]
  specialOptions?: readonly SpecialOption[]
  specialOptionCreators?: readonly ((searchText: string) => SpecialOption)[]
  filterFunction?: OptionFilter
}

/** Returns the options that a dropdown shows for a search text. */
export const listOptions = (
  { options, specialOptions = [], specialOptionCreators = [], filterFunction }: OptionSources,
  searchText: string,
): DropdownOption[] => {
  const createdOptions = specialOptionCreators.map(createOption => createOption(searchText))
  const shownSpecialOptions = [...specialOptions, ...createdOptions].filter(option => option.shouldDisplay())
  const allOptions = [...options, ...shownSpecialOptions]
  return filterFunction ? allOptions.filter(option => filterFunction(option, searchText)) : allOptions
}

/**
 * Returns the option with this value. If there is none and `allowCustomValues` is set, makes one that shows the value as it
 * is.
 */
export const getOrCreateCustomOption = (
  value: unknown,
  options: readonly DropdownOption[],
  allowCustomValues = false,
): DropdownOption | undefined => {
  if (!value) return undefined
  const option = options.find(other => other.value === value)
  if (option || !allowCustomValues) return option
  return { value: value as OptionValue, label: String(value) }
}
