import { Pressable } from '@zelto/ui-kit/components/Pressable'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { kitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { useZeltoIntl } from '@zelto/ui-kit/intl/useZeltoIntl'
import { useUrgencyBanner } from './urgencyBannerDate'

const CALL_911 = kitMessage('zQWHnq', 'For urgent medical issues, call 911')
const CLOSE = kitMessage('PrReTJ', 'close button')
const ICON_SIZE = 19

/** The banner itself. `onPress` is called for a press anywhere on it, not only on the cross. */
export const Banner = ({ onPress }: { onPress: () => void }) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  return (
    <Pressable onPress={onPress}>
      {({ pressed }) => (
        <Flex
          align="center"
          backgroundColor="orange100"
          paddingVertical={0.5}
          paddingHorizontal={1}
          opacity={pressed ? 0.7 : 1}
        >
          <FlexItem grow={1} shrink={1}>
            <BodyText textAlign="center" color="funcYellow700" text={CALL_911} />
          </FlexItem>
          <Icon
            name="remove"
            width={ICON_SIZE}
            height={ICON_SIZE}
            stroke="funcYellow700"
            accessibilityLabel={formatMessageAccessibility(CLOSE)}
          />
        </Flex>
      )}
    </Pressable>
  )
}

/** Tells whom to call in an emergency. A press hides the banner for two days. */
export const UrgencyBanner = () => {
  const { isVisible, dismiss } = useUrgencyBanner()
  return isVisible && <Banner onPress={dismiss} />
}
