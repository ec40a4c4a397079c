import { Box, Circle } from '../../core/layout'
import { spacing } from '../../core/tokens'
import { Icon } from '../../icons/Icon'
import { BodyText } from '../text/Text'
import { Badge } from './Badge'
import { Image } from './Image'

interface AvatarProps {
  user?: { photoUrl?: string | null; fullName?: string | null } | null
  size?: 'small' | 'medium' | 'large'
  notifications?: number
  testID?: string
}

/** Diameters in units. */
const SIZES = { small: 4, medium: 5, large: 6 }

/** Of the first two words. */
const initialsOf = (fullName: string) =>
  fullName
    .split(' ')
    .filter(Boolean)
    .slice(0, 2)
    .map(word => [...word][0]!.toUpperCase())
    .join('')

/** A person's picture, else the initials, else the brand. */
export const Avatar = ({ user, size = 'medium', notifications = 0, testID }: AvatarProps) => {
  const { photoUrl, fullName } = user ?? {}
  const diameter = spacing(SIZES[size])
  const initials = initialsOf(fullName ?? '')
  const edge = size === 'medium' ? 2 : 0

  const draw = () => {
    if (photoUrl) return <Image source={{ uri: photoUrl }} width={diameter} height={diameter} />
    if (!initials)
      return (
        <Icon name="logomark-optical" fill="white" width={(diameter * 2) / 3} height={(diameter * 2) / 3} />
      )
    const textSize = size === 'small' ? 'medium' : 'large'
    return <BodyText color="white" size={textSize} allowFontScaling={false} text={initials} />
  }

  return (
    <Box width={diameter} height={diameter} testID={testID}>
      <Circle
        size={diameter}
        overflow="hidden"
        backgroundColor={!photoUrl && initials ? 'purpleBase' : 'blue900'}
        {...(initials
          ? { accessible: true, accessibilityRole: 'image', accessibilityLabel: fullName! }
          : { 'aria-hidden': true })}
      >
        {draw()}
      </Circle>
      {notifications !== 0 && (
        <Box position="absolute" right={edge} bottom={edge}>
          <Badge value={notifications} variant={size === 'large' ? 'large' : 'small'} />
        </Box>
      )}
    </Box>
  )
}
