/*
 * Shows a percentage as a filled part of a bar and tells screen readers the same share, rounded.
 */
import { messages } from '@zelto/translations/messages'
import { Box, Flex, FlexItem } from '../../core/layout'
import { spacing } from '../../core/tokens'
import { useZeltoIntl } from '../../intl/useZeltoIntl'

const shareOf = (percent: number) => {
  // Keeps the share from 0 to 100: 130 gives 100 and -5 gives 0. NaN would pass through both
  // calls, so it is handled apart.
  if (!Number.isNaN(percent)) return Math.min(100, Math.max(0, percent))
  if (__DEV__) throw new Error('`percent` is NaN')
  console.warn('`percent` is NaN')
  return 0
}

export const ProgressBar = ({ percent = 0 }: { percent?: number }) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  // Both parts grow by this number: 30 gives 30 to 70.
  const share = shareOf(percent)
  return (
    <Flex
      backgroundColor="gray300"
      borderRadius="A"
      accessible
      accessibilityLabel={formatMessageAccessibility(messages.progress)}
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share)}
    >
      <FlexItem grow={share}>
        <Box backgroundColor="funcGreen700" borderRadius="A" height={spacing()} />
      </FlexItem>
      <FlexItem grow={100 - share} />
    </Flex>
  )
}
