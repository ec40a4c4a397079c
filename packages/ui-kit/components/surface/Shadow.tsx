import { type ReactNode } from 'react'
import { View } from 'react-native'
import { Box } from '../../core/layout'
import { type RadiusProps, radiusStyle } from '../../core/radiusStyle'
import { colors } from '../../core/tokens'
import { type BoxLook } from '../../core/viewStyle'

interface ShadowProps extends RadiusProps, Pick<BoxLook, 'expand' | 'shrink' | 'zIndex'> {
  children?: ReactNode
}

const shadow = {
  backgroundColor: colors.white,
  shadowColor: colors.black,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0.16,
  shadowRadius: 16,
  elevation: 16,
}

/**
 * Draws a shadow around what lies over the page, such as a window. The radii have to be those of the content. A `Card`, which
 * is a part of the page, has a paler shadow of its own.
 */
export const Shadow = ({ expand = false, shrink = false, zIndex, children, ...radii }: ShadowProps) => (
  <View
    style={{
      ...shadow,
      ...radiusStyle(radii),
      zIndex,
      flexGrow: expand ? 1 : undefined,
      flexShrink: shrink ? 1 : undefined,
    }}
  >
    <Box {...radii} {...{ expand, shrink, zIndex }} overflow="hidden">
      {children}
    </Box>
  </View>
)
