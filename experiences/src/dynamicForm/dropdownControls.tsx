import {
  BasicDropdownField,
  CreatableDropdownField,
  DropdownSelectField,
  LabeledBasicDropdownField,
  LabeledCreatableDropdownField,
  LabeledDropdownSelectField,
} from '@zelto/components/dropdowns/dropdownFields'
import { platformName } from '@zelto/platform/name'
import { View } from 'react-native'
import { fieldProps } from './fieldProps'
import { type QuestionControlProps } from './QuestionControlProps'
import { questionOptions } from './questionOptions'

/** The library has two components for each dropdown: one with a label, and one without. */
interface DropdownComponents {
  Labeled: typeof LabeledBasicDropdownField | typeof LabeledDropdownSelectField
  Unlabeled: typeof BasicDropdownField | typeof DropdownSelectField
}

const listDropdown: DropdownComponents = {
  Labeled: LabeledBasicDropdownField,
  Unlabeled: BasicDropdownField,
}
/** Also accepts a typed text that isn't among the options. */
const creatableDropdown: DropdownComponents = {
  Labeled: LabeledCreatableDropdownField,
  Unlabeled: CreatableDropdownField,
}
/** Opens the browser's own menu. */
const browserDropdown: DropdownComponents = {
  Labeled: LabeledDropdownSelectField,
  Unlabeled: DropdownSelectField,
}

const Dropdown = ({
  components: { Labeled, Unlabeled },
  ...controlProps
}: QuestionControlProps & { components: DropdownComponents }) => {
  const { name, style, labelMessage, helperText, isLarge, ...otherProps } = fieldProps(controlProps)
  const dropdownProps = {
    ...otherProps,
    fieldName: name,
    searchable: true,
    options: questionOptions(controlProps.question),
  }
  return (
    <View style={style}>
      {labelMessage ? (
        <Labeled {...dropdownProps} {...{ labelMessage, helperText, isLarge }} />
      ) : (
        // The helper text is a part of the label, so it isn't shown here.
        <Unlabeled {...dropdownProps} />
      )}
    </View>
  )
}

/** For the question types "dropdown" and "typeahead". */
export const DropdownControl = (props: QuestionControlProps) => (
  <Dropdown {...props} components={props.question.isCreatable ? creatableDropdown : listDropdown} />
)

/** For the question types "select" and "dropdownSelect". */
export const SelectControl = (props: QuestionControlProps) => (
  <Dropdown {...props} components={platformName === 'web' ? browserDropdown : listDropdown} />
)
