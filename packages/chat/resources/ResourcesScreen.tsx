import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { kitMessage } from '@zelto/ui-kit/intl/kitMessage'

const COACHING_RESOURCES = kitMessage('J2hkht', 'Coaching Resources')

/** A placeholder for the resources that a host may show here. */
export const ResourcesScreen = () => (
  <Flex direction="column" height="100%" align="center" justify="center">
    <BodyText text={COACHING_RESOURCES} />
  </Flex>
)
