// The variants of the dropdowns: with a label, for a field of a form, or both. In a creatable one, people can also add a
// text of their own.

import { DropdownSelect } from './DropdownSelect'
import { DropdownWithError, StyledDropdownWithError } from './DropdownWithError'
import { withFormField } from './withFormField'
import { withLabel } from './withLabel'

export const LabeledBasicDropdown = withLabel(DropdownWithError)
export const BasicDropdownField = withFormField(DropdownWithError)
export const CreatableDropdownField = withFormField(StyledDropdownWithError, { isCreatable: true })
export const LabeledBasicDropdownField = withFormField(LabeledBasicDropdown)
export const LabeledCreatableDropdownField = withFormField(LabeledBasicDropdown, { isCreatable: true })

export const LabeledDropdownSelect = withLabel(DropdownSelect, { isLargeByDefault: true })
export const DropdownSelectField = withFormField(DropdownSelect)
export const LabeledDropdownSelectField = withFormField(LabeledDropdownSelect)
