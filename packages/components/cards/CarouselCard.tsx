import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTheme } from '../styled'
import { cardStyle } from './Card'
import { CarouselCardPicture } from './CarouselCardPicture'
import { CarouselCardTexts } from './CarouselCardTexts'
import { type ContentCardItem } from './ContentCardItem'
import { Mask } from './Mask'

interface Props {
  item: ContentCardItem
  /** Puts the picture at the right of the texts. Otherwise it is above them. */
  displayLandscape?: boolean
}

/** A card for the items of a `Carousel`. */
export const CarouselCard = ({ item, displayLandscape = false }: Props) => {
  const theme = useTheme()
  const { width: windowWidth, fontScale } = useWindowDimensions()
  // A larger font needs wider texts. With the picture above them, part of the next card still stays visible.
  const textWidth = Math.min(theme.carouselCardContainerWidth * fontScale, 0.85 * windowWidth)
  const pictureWidth = theme.carouselCardImageWidth
  const contentWidth = displayLandscape ? textWidth + pictureWidth : textWidth
  const surface = {
    ...cardStyle(theme),
    borderColor: theme.carouselCardBorderColor,
    borderWidth: theme.carouselCardBorderWidth,
  }
  return (
    <PressTarget
      onPress={item.onPress}
      style={[styles.card, { width: contentWidth + 2 * theme.carouselCardBorderWidth }]}
    >
      {(item.shadeLeft || item.shadeRight) && <Mask direction={item.shadeRight ? 'right' : 'left'} />}
      {displayLandscape ? (
        <View
          style={[
            styles.frame,
            styles.landscape,
            surface,
            { borderRadius: theme.carouselCardLandscapeBorderRadius },
          ]}
        >
          <CarouselCardTexts item={item} style={{ flexBasis: textWidth }} />
          <CarouselCardPicture item={item} style={{ width: pictureWidth, flexShrink: 1 }} />
        </View>
      ) : (
        <View style={[styles.frame, surface, { borderRadius: theme.carouselCardBorderRadius }]}>
          <CarouselCardPicture item={item} />
          <CarouselCardTexts item={item} />
        </View>
      )}
    </PressTarget>
  )
}

const styles = StyleSheet.create({
  // With the picture beside the texts, the content may be wider than the parent. The picture shrinks then.
  card: { maxWidth: '100%' },
  frame: { flexGrow: 1, overflow: 'hidden' },
  landscape: { flexDirection: 'row' },
})
