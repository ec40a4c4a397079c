import { ProgressBar } from '@zelto/ui-kit/components/display/ProgressBar'
import { CaptionText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'

/** How much of an application is done, as a bar and as a number. */
export const ProgressWText = ({ percent = 100 }: { percent?: number }) => (
  <Flex align="center" gap={1}>
    <FlexItem grow={1}>
      <ProgressBar percent={percent} />
    </FlexItem>
    <CaptionText text={`${percent}%`} />
  </Flex>
)
