/*
 * Turns a list of options into a field of checkboxes or of radios. Two factories, one for each
 * kind, take an item component and return the list component that draws it once per option inside
 * a shared frame with the label, the helper text and the error. The lists hold no state: a press
 * goes through `onChange` to the caller, and the marks change only when the caller passes the new
 * choice back in.
 */
import { arrowKeys } from '@zelto/platform/arrowKeys'
import { platformName } from '@zelto/platform/name'
import { type ComponentType, type ReactNode, useId } from 'react'
import { type ViewStyle } from 'react-native'
import { radioTabIndex, toggleChoice } from '../../behaviour/choices'
import { describedBy } from '../../behaviour/text/fieldAccessibility'
import { Box, Flex } from '../../core/layout'
import { type KitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { type FieldProps, FormWrapper } from '../input/FormWrapper'
import { type PressableProps } from '../Pressable'
import { Checkbox, CheckboxButton, RadioInput, RadioInputButton } from './Choice'
import { type ChoiceVariant } from './indicators'

/**
 * Identifies an option within its list: it is the React key and part of the test ID, so it has to
 * be unique there. Selection compares without conversion, so the number 1 doesn't select an option
 * with the value "1".
 */
export type ChoiceValue = string | number

export interface ChoiceOption {
  value: ChoiceValue
  label: KitMessage
  /** Only cards show it. */
  description?: KitMessage
}

/** What isn't named here goes to every item, but the `ref` to the one that the Tab key reaches first. */
interface ListProps extends FieldProps, Omit<PressableProps, 'children' | 'onPress'> {
  options: ChoiceOption[]
  variant?: ChoiceVariant
}

interface CheckboxListProps extends ListProps {
  values?: ChoiceValue[]
  /**
   * `value` is that of the pressed option, whether the press ticks or unticks it.
   */
  onChange?: (values: ChoiceValue[], value: ChoiceValue, option: ChoiceOption) => void
  /** The value that stands only alone: "none of these". */
  exclusiveWith?: ChoiceValue
}

interface RadioListProps extends ListProps {
  value?: ChoiceValue
  /**
   * Not compared with the current value first, so a press on the selected option is reported too.
   */
  onChange?: (value: ChoiceValue, option: ChoiceOption) => void
}

/**
 * Kept apart from `ListProps` so that a list can hide it from its callers, as the two card lists
 * do.
 */
interface Direction {
  flexDirection?: ViewStyle['flexDirection']
}

type FrameProps = FieldProps &
  Direction & { role: 'group' | 'radiogroup'; gap?: number; testID?: string; children: ReactNode }

/** The frame of a list. In a browser a list may only hold list items, so checkboxes stand in a group there. */
const ListFrame = ({ role, gap = 1, flexDirection = 'column', testID, children, ...field }: FrameProps) => {
  // The spoken name. Radios use it as it is. Checkboxes add a word: "Toppings" becomes "Toppings
  // checklist", and without a label `trim` leaves "checklist" with no space before it.
  const label = useZeltoIntl().formatMessageAccessibility(field.label)
  const isRadios = role === 'radiogroup'
  // Each id goes to its text and to the description that refers to it. `FormWrapper` draws a text
  // only if it is there, so the description checks the same before it names the id.
  const helperId = useId()
  const errorId = useId()
  return (
    <Box>
      <FormWrapper
        {...field}
        {...{ helperId, errorId }}
        aria-describedby={describedBy(!!field.helperText && helperId, !!field.error && errorId)}
        role={!isRadios && platformName !== 'web' ? 'list' : role}
        accessibilityLabel={isRadios ? label : `${label ?? ''} checklist`.trim()}
        {...(isRadios && arrowKeys('radio'))}
      >
        <Flex
          direction={flexDirection}
          wrap={flexDirection === 'row' ? 'wrap' : undefined}
          gap={gap}
          width="100%"
          testID={testID}
        >
          {children}
        </Flex>
      </FormWrapper>
    </Box>
  )
}

/**
 * A list with the test ID "size" gives its option 2 the ID "size-value-2".
 */
const itemID = (testID: string | undefined, { value }: ChoiceOption) => `${testID ?? ''}-value-${value}`

/** The handler of a list of checkboxes for the option that was pressed. */
export const useHandleChange =
  ({
    values = [],
    exclusiveWith,
    onChange,
  }: Pick<CheckboxListProps, 'values' | 'exclusiveWith' | 'onChange'>) =>
  (option: ChoiceOption) =>
    onChange?.(toggleChoice(values, option.value, exclusiveWith), option.value, option)

/**
 * `item` is spread first, so the props set after it win over the caller's. `variant` is among the
 * rest: it reaches the items, not the frame.
 */
const checkboxList = (Item: typeof CheckboxButton, isCard = false) => {
  const List = ({
    label,
    helperText,
    error,
    required,
    options,
    values = [],
    onChange,
    exclusiveWith,
    flexDirection,
    testID,
    ref,
    ...item
  }: CheckboxListProps & Direction) => {
    // Made anew at each render, so a press toggles against the values that this render shows.
    const change = useHandleChange({ values, exclusiveWith, onChange })
    return (
      <ListFrame role="group" {...{ label, helperText, error, required, flexDirection, testID }}>
        {options.map((option, index) => (
          <Item
            key={option.value}
            {...item}
            ref={index === 0 ? ref : undefined}
            label={option.label}
            description={isCard ? option.description : undefined}
            isChecked={values.includes(option.value)}
            onPress={() => change(option)}
            testID={itemID(testID, option)}
          />
        ))}
      </ListFrame>
    )
  }
  return List
}

/**
 * Differs from the checkboxes in that the `ref` follows the tab index instead of staying on the
 * first item. The arrow keys come from the frame.
 */
const radioList = (Item: typeof RadioInputButton, isCard = false) => {
  const List = ({
    label,
    helperText,
    error,
    required,
    options,
    value,
    onChange,
    flexDirection,
    testID,
    ref,
    ...item
  }: RadioListProps & Direction) => (
    <ListFrame
      role="radiogroup"
      gap={flexDirection === 'row' ? 2 : 1}
      {...{ label, helperText, error, required, flexDirection, testID }}
    >
      {options.map((option, index) => {
        // Depends on the whole list and the selected value, not just on this option.
        const tabIndex = radioTabIndex(options, value, index)
        return (
          <Item
            key={option.value}
            {...item}
            ref={tabIndex === 0 ? ref : undefined}
            label={option.label}
            description={isCard ? option.description : undefined}
            isSelected={option.value === value}
            tabIndex={tabIndex}
            onPress={() => onChange?.(option.value, option)}
            testID={itemID(testID, option)}
          />
        )
      })}
    </ListFrame>
  )
  return List
}

/**
 * The factories run once, when the module loads. Called during a render, they would give React a
 * new component type each time, and it would mount all items again.
 */
export const CheckboxList = checkboxList(Checkbox)
/**
 * The annotation takes `flexDirection` out of the props, so cards stand in the frame's default
 * column.
 */
export const CheckboxButtonList: ComponentType<CheckboxListProps> = checkboxList(CheckboxButton, true)
export const RadioInputList = radioList(RadioInput)
export const RadioInputButtonList: ComponentType<RadioListProps> = radioList(RadioInputButton, true)
