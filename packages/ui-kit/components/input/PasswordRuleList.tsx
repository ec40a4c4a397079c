/*
 * Draws the list of password rules, with a mark, a weight and a colour for each. It judges nothing
 * itself: the status of each rule arrives with the rule, and a table turns that status into a
 * look. Disabling the field greys the texts and marks, except where the table sets a colour of its
 * own.
 */
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { Box, Flex, FlexItem } from '../../core/layout'
import { type ColorToken, type WeightToken } from '../../core/tokens'
import { Icon } from '../../icons/Icon'
import { type KitIconName } from '../../icons/iconComponents'
import { type KitMessage, kitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { BodyText } from '../text/Text'
import { type PasswordValidation, type PasswordValidationStatus } from './usePasswordRules'

const PASSWORD_MUST = kitMessage('3p3i1x', 'Password must:')

interface StatusLook {
  icon: KitIconName
  weight: WeightToken
  /** This colour also stays while the field is disabled. */
  color?: ColorToken
  /** What screen readers say for the icon. */
  iconLabel?: MessageDescriptor
}

/**
 * The record type demands an entry for each status, so a new status doesn't compile until it has a
 * look here. Met and broken rules differ by icon and spoken label too, not by colour alone.
 */
const STATUS_LOOKS: Record<PasswordValidationStatus, StatusLook> = {
  unchecked: { icon: 'unchecked', weight: 'light' },
  success: { icon: 'checked', weight: 'regular', iconLabel: messages.requirementMet },
  failure: {
    icon: 'delete-1',
    weight: 'regular',
    color: 'funcRed700',
    iconLabel: messages.requirementNotMet,
  },
}

interface RuleProps {
  description: KitMessage
  status: PasswordValidationStatus
  disabled: boolean
}

const PasswordRule = ({ description, status, disabled }: RuleProps) => {
  // The default counts only if the look has no colour. A broken rule in a disabled field therefore
  // stays funcRed700, while a met one turns gray700.
  const { icon, weight, color = disabled ? 'gray700' : undefined, iconLabel } = STATUS_LOOKS[status]
  const { formatMessageAccessibility } = useZeltoIntl()
  return (
    <Flex gap={1}>
      <Box paddingTop={0.5}>
        <Icon
          name={icon}
          stroke={color}
          width={16}
          height={16}
          accessibilityLabel={formatMessageAccessibility(iconLabel)}
        />
      </Box>
      <FlexItem shrink={1}>
        <BodyText text={description} color={color} weight={weight} />
      </FlexItem>
    </Flex>
  )
}

interface RuleListProps {
  /**
   * Shown in the order given. The `id` serves as the React key, so two rules in one list must not
   * share it.
   */
  rules: (PasswordValidation & { status: PasswordValidationStatus })[]
  disabled: boolean
}

/** The rules for a password, each with a mark that shows whether the typed password follows it. */
export const PasswordRuleList = ({ rules, disabled }: RuleListProps) => (
  <Flex direction="column" gap={0.5}>
    <BodyText text={PASSWORD_MUST} color={disabled ? 'gray700' : 'black'} />
    {rules.map(({ id, description, status }) => (
      <PasswordRule key={id} {...{ description, status, disabled }} />
    ))}
  </Flex>
)
