import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'

export const CHANGE_MEDICATIONS_PROMPT_TESTID = 'ChangeMedicationsHelperText'
export const CHANGE_MEDICATIONS_CALLOUT_TESTID = 'ChangeMedicationsCalloutButton'

interface Props {
  /** Gets a message that a chat can begin with. */
  onPress: (message: string) => void
}

/** Asks a patient to check the list of medications, and to tell the coach what is wrong. */
export const ChangeMedicationsPrompt = ({ onPress }: Props) => {
  const message = useMessageText(messages.carePlanChangeMedicationPrefill)
  return (
    <Flex direction="column" align="flex-start" width="100%" gap={2}>
      <BodyText
        size="large"
        testID={CHANGE_MEDICATIONS_PROMPT_TESTID}
        text={messages.carePlanChangeMedicationHelper}
      />
      <FlexItem align="stretch">
        <Button
          size="large"
          testID={CHANGE_MEDICATIONS_CALLOUT_TESTID}
          text={messages.carePlanChangeMedicationCalloutButton}
          onPress={() => onPress(message)}
        />
      </FlexItem>
    </Flex>
  )
}
