import { Box, Capsule, Circle, ShiftBy } from '../../core/layout'
import { BodyText } from '../text/Text'

const HEIGHT = 16

/** Large counts are rounded down to thousands: 1999 becomes "1K". */
const labelOf = (count: number) => {
  if (count >= 10000) return '9K+'
  return count >= 1000 ? `${Math.floor(count / 1000)}K` : `${count}`
}

const warnAboutInvalid = (count: number) => {
  if (Number.isNaN(count))
    console.warn(
      'Value is NaN is almost certainly a bug. Please examine the rendering code to figure out why value was NaN.',
    )
  if (count < 0)
    console.warn(`Value ${count} is less than 0. Badges cannot be used to display negative numbers.`)
}

const CountBadge = ({ count }: { count: number }) => {
  const label = (
    // The line of the text is higher than the badge, so the text is moved up to the middle.
    <Box height={HEIGHT}>
      <ShiftBy y={-2.5}>
        <BodyText size="small" color="white" allowFontScaling={false} text={labelOf(count)} />
      </ShiftBy>
    </Box>
  )
  // A capsule around a single digit is a little narrower than high. By design only a 1, the most frequent count, gets an
  // exact circle.
  return count === 1 ? (
    <Circle size={HEIGHT} backgroundColor="funcRed700">
      {label}
    </Circle>
  ) : (
    <Capsule backgroundColor="funcRed700" paddingHorizontal={0.5}>
      {label}
    </Capsule>
  )
}

interface BadgeProps {
  /** The count. A large badge shows nothing for 0. */
  value?: number
  /** A small badge, the default, is only a dot. The caller has to leave it out if there is nothing to count. */
  variant?: 'small' | 'large'
}

/** A red mark with a count, such as that of unread messages. */
export const Badge = ({ value: count = 0, variant = 'small' }: BadgeProps) => {
  if (variant === 'small') return <Circle size={8} backgroundColor="funcRed700" />
  if (count > 0) return <CountBadge count={count} />
  warnAboutInvalid(count)
  return null
}
