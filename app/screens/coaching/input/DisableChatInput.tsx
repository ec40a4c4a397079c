import { messages } from '@zelto/translations/messages'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'

/** Takes the place of the text box while the person has to choose an option in the last message. */
const DisableChatInput = () => (
  <Flex
    expand
    align="center"
    justify="center"
    gap={1}
    padding={1}
    backgroundColor="white"
    borderColor="gray100"
    borderWidth="thin"
    borderRadius="B"
  >
    <Icon name="touch-finger-1" stroke="gray900" />
    <FlexItem shrink={1}>
      {/* With a larger font, the hint would leave no room for the options above it. */}
      <BodyText size="small" color="gray900" maxFontSizeMultiplier={1.2} text={messages.selectOptionAbove} />
    </FlexItem>
  </Flex>
)

export default DisableChatInput
