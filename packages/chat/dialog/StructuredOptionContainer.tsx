import { Button } from '@zelto/ui-kit/components/button/Button'
import { Flex } from '@zelto/ui-kit/core/layout'
import { parseTime } from '@zelto/utils/parseTime'
import { type AssistantDialog, type DialogOption } from './AssistantDialog'

/**
 * Returns whether a dialog has expired, which is when its option buttons are to be disabled. `now` is the current time if it's
 * undefined.
 */
export const disableOptions = (now: Date | undefined, expiresOn: AssistantDialog['expiresOn']) =>
  !!expiresOn && (now ?? new Date()) > parseTime(expiresOn)

interface Props extends Pick<AssistantDialog, 'expiresOn'> {
  options: DialogOption[]
  onClick: (option: DialogOption) => void
  disabled?: boolean
  now?: Date
}

/**
 * The option buttons of a prompt. Whether the dialog has expired is checked each time they render, so a button can still be
 * pressed if the dialog expires while it is on the screen.
 */
export const StructuredOptionContainer = ({ options, expiresOn, onClick, disabled = false, now }: Props) => {
  const hasExpired = disableOptions(now, expiresOn)
  return (
    <Flex direction="column" align="flex-end" gap={1} testID="optionContainer">
      {options.map(option => (
        <Button
          key={option.optionName}
          variant="outline"
          size="small"
          state={disabled || hasExpired ? 'disabled' : 'default'}
          before={option.nextPrompt ? 'add-circle' : undefined}
          text={option.optionText}
          onPress={() => onClick(option)}
          testID={`structuredOption-${option.optionText}`}
        />
      ))}
    </Flex>
  )
}
