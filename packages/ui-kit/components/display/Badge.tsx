import { Box, Capsule, Circle, ShiftBy } from '../../core/layout'
import { BodyText } from '../text/Text'

const HEIGHT = 16

const labelOf = (value: number) => {
  if (value >= 10000) return '9K+'
  return value >= 1000 ? `${Math.floor(value / 1000)}K` : `${value}`
}

const warnAbout = (value: number) => {
  if (Number.isNaN(value))
    console.warn(
      'Value is NaN is almost certainly a bug. Please examine the rendering code to figure out why value was NaN.',
    )
  if (value < 0)
    console.warn(`Value ${value} is less than 0. Badges cannot be used to display negative numbers.`)
}

interface BadgeProps {
  value?: number
  /** A small badge is a dot, whatever the value. */
  variant?: 'small' | 'large'
}

/** A count, or a dot, that is laid over something. */
export const Badge = ({ value = 0, variant = 'small' }: BadgeProps) => {
  if (variant === 'small') return <Circle size={8} backgroundColor="funcRed700" />
  if (!(value > 0)) {
    warnAbout(value)
    return null
  }
  const label = (
    // The line of the text is higher than the badge.
    <Box height={HEIGHT}>
      <ShiftBy y={-2.5}>
        <BodyText size="small" color="white" allowFontScaling={false} text={labelOf(value)} />
      </ShiftBy>
    </Box>
  )
  return value === 1 ? (
    <Circle size={HEIGHT} backgroundColor="funcRed700">
      {label}
    </Circle>
  ) : (
    <Capsule backgroundColor="funcRed700" paddingHorizontal={0.5}>
      {label}
    </Capsule>
  )
}
