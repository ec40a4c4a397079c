import { arrowKeys } from '@zelto/platform/arrowKeys'
import { platformName } from '@zelto/platform/name'
import { type ReactNode, useId } from 'react'
import { type ViewStyle } from 'react-native'
import { describedBy } from '../../behaviour/text/fieldAccessibility'
import { Box, Flex } from '../../core/layout'
import { type KitMessage, kitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { type FieldProps, FormWrapper } from '../input/FormWrapper'
import { type PressableProps } from '../Pressable'
import { type ChoiceVariant } from './indicators'

export type ChoiceValue = string | number

export interface ChoiceOption {
  value: ChoiceValue
  label: KitMessage
  /** A second line under the label. Only cards show it. */
  description?: KitMessage
}

/**
 * What lists of checkboxes and of radios have in common. Properties that aren't named here or in `FieldProps`, such as
 * `disabled`, go to every item. The `ref` is that of the item to which the Tab key leads first.
 */
export interface ChoiceListProps extends FieldProps, Omit<PressableProps, 'children' | 'onPress'> {
  options: ChoiceOption[]
  variant?: ChoiceVariant
}

export interface ListDirection {
  /** By default the items stand below each other. */
  flexDirection?: ViewStyle['flexDirection']
}

/** The test id of the item for an option. */
export const itemTestID = (option: ChoiceOption, listTestID = '') => `${listTestID}-value-${option.value}`

const CHECKLIST_NAME = kitMessage('p0Lc8s', '{label} checklist')

/** The properties by which a list tells screen readers what it is. In a browser, the arrow keys move between radios. */
const useListAccessibility = (items: 'checkboxes' | 'radios', label: KitMessage | undefined) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  const name = formatMessageAccessibility(label)
  if (items === 'radios')
    return { role: 'radiogroup', accessibilityLabel: name, ...arrowKeys('radio') } as const
  return {
    // In a browser, a list may contain nothing but list items.
    role: platformName === 'web' ? 'group' : 'list',
    accessibilityLabel: formatMessageAccessibility([CHECKLIST_NAME, { label: name ?? '' }])?.trim(),
  } as const
}

interface FrameProps extends FieldProps, ListDirection {
  /** What the list consists of. Screen readers are told what kind of list it is. */
  items: 'checkboxes' | 'radios'
  /** Between the items, in units of the spacing scale. */
  gap?: number
  testID?: string
  children: ReactNode
}

/** The label, the helper text and the error around the items of a list. */
export const ChoiceListFrame = ({
  items,
  gap = 1,
  flexDirection = 'column',
  testID,
  children,
  ...field
}: FrameProps) => {
  const helperId = useId()
  const errorId = useId()
  const listAccessibility = useListAccessibility(items, field.label)
  return (
    <Box>
      {/* `FormWrapper` shows the texts of `field`. The other properties are for the view around them, which is the list. */}
      <FormWrapper
        {...field}
        {...listAccessibility}
        helperId={helperId}
        errorId={errorId}
        aria-describedby={describedBy(!!field.helperText && helperId, !!field.error && errorId)}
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
