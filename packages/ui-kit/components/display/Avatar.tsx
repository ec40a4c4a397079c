import { Box, Circle } from '../../core/layout'
import { spacing } from '../../core/tokens'
import { Icon } from '../../icons/Icon'
import { BodyText } from '../text/Text'
import { Badge } from './Badge'
import { Image } from './Image'

/**
 * The diameters in units of the spacing scale, and how many points the badge is moved in from the corner of the square around the
 * circle. The centre of the badge should lie on the edge of the circle. In the small and the large avatar, a badge in the corner
 * is less than a point away from that.
 */
const SIZES = {
  small: { diameter: 4, badgeInset: 0 },
  medium: { diameter: 5, badgeInset: 2 },
  large: { diameter: 6, badgeInset: 0 },
}

/** The first letters of the first two words. */
const initialsOf = (fullName: string) => {
  const words = fullName.split(' ').filter(Boolean)
  return words
    .slice(0, 2)
    .map(word => [...word][0]!.toUpperCase())
    .join('')
}

interface AvatarProps {
  user?: { photoUrl?: string | null; fullName?: string | null } | null
  size?: keyof typeof SIZES
  /** The number of the badge. There is none for 0. */
  notifications?: number
  testID?: string
}

/** A person's photo in a circle. Without a photo it shows the initials, and without a name the logo. */
export const Avatar = ({ user, size = 'medium', notifications = 0, testID }: AvatarProps) => {
  const { photoUrl, fullName } = user ?? {}
  const initials = initialsOf(fullName ?? '')
  const diameter = spacing(SIZES[size].diameter)
  const { badgeInset } = SIZES[size]

  const drawContent = () => {
    if (photoUrl) return <Image source={{ uri: photoUrl }} width={diameter} height={diameter} />
    if (initials) {
      const textSize = size === 'small' ? 'medium' : 'large'
      return <BodyText color="white" size={textSize} allowFontScaling={false} text={initials} />
    }
    const logoSize = (diameter * 2) / 3
    return <Icon name="logomark-optical" fill="white" width={logoSize} height={logoSize} />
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
        {drawContent()}
      </Circle>
      {notifications !== 0 && (
        <Box position="absolute" right={badgeInset} bottom={badgeInset}>
          <Badge value={notifications} variant={size === 'large' ? 'large' : 'small'} />
        </Box>
      )}
    </Box>
  )
}
