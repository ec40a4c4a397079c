import { Box, Flex, FlexItem } from '../../core/layout'
import { spacing } from '../../core/tokens'

const shareOf = (percent: number) => {
  if (!Number.isNaN(percent)) return Math.min(100, Math.max(0, percent))
  if (__DEV__) throw new Error('`percent` is NaN')
  console.warn('`percent` is NaN')
  return 0
}

interface ProgressBarProps {
  percent?: number
  accessibilityLabel?: string
}

export const ProgressBar = ({ percent = 0, accessibilityLabel = 'Progress' }: ProgressBarProps) => {
  const share = shareOf(percent)
  return (
    <Flex
      backgroundColor="gray300"
      borderRadius="A"
      accessible
      accessibilityLabel={accessibilityLabel}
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
