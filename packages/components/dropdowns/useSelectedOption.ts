import { useState } from 'react'
import { type DropdownOption, getOrCreateCustomOption, type OptionValue } from './options'

interface Settings {
  options: readonly DropdownOption[]
  initialValue?: OptionValue
  /** The caller's value. Undefined if the dropdown keeps its own. */
  value: unknown
  allowCustomValues?: boolean
}

/** The selected option of a dropdown, and a function that selects another one. */
export const useSelectedOption = ({ options, initialValue, value, allowCustomValues }: Settings) => {
  const [lastChosen, setLastChosen] = useState(() =>
    getOrCreateCustomOption(initialValue, options, allowCustomValues),
  )
  const selectedValue = value === undefined ? lastChosen?.value : value
  const selectedOption =
    getOrCreateCustomOption(selectedValue, options, allowCustomValues) ??
    // `options` doesn't include the special options, such as one that was made of the typed text.
    (lastChosen?.value === selectedValue ? lastChosen : undefined)
  return [selectedOption, setLastChosen] as const
}
