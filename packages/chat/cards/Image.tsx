import { Image as KitImage } from '@zelto/ui-kit/components/display/Image'
import { Box } from '@zelto/ui-kit/core/layout'
import { useState } from 'react'

/** A picture in a card, as wide as the card and two thirds as high. */
export const Image = ({ source }: { source: { uri: string } }) => {
  const [width, setWidth] = useState(0)
  return (
    <Box
      onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}
      testID="image-container"
    >
      <KitImage
        source={{ ...source, cache: 'force-cache' }}
        width={width}
        height={Math.round((width * 2) / 3)}
        resizeMode="contain"
        testID="image"
      />
    </Box>
  )
}
