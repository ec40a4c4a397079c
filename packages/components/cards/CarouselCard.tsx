import { ZeltoLogo } from '@zelto/icons/svgIcons'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTheme } from '../styled'
import { Heading4, Label } from '../text/textFamily'
import { CardPicture } from './CardPicture'
import { cardText } from './cardText'
import { type ContentCardItem } from './ContentCardItem'
import { Mask } from './Mask'
import { chooseCarouselIcon } from './typeIcons'
import { useLineLimit } from './useLineLimit'

const styles = StyleSheet.create({
  frame: { flexGrow: 1, overflow: 'hidden' },
  placeholder: { alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 1, flexShrink: 1, minHeight: 120, paddingHorizontal: 8 },
  texts: { flexGrow: 1, minHeight: 90, paddingVertical: 6, gap: 2 },
  type: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 30, paddingBottom: 6 },
  typeInfo: { flexShrink: 1 },
})

interface Props {
  item: ContentCardItem
  /** The picture stands beside the texts. */
  displayLandscape?: boolean
}

export const CarouselCard = ({ item, displayLandscape = false }: Props) => {
  const theme = useTheme()
  const { title, description, imageUrl, thumbnailUrl, typeInfo, onPress, shadeLeft, shadeRight } = item
  const { width, fontScale } = useWindowDimensions()
  // It grows with the texts, and leaves the next card in sight.
  const textWidth = Math.min(theme.carouselCardContainerWidth * fontScale, 0.85 * width)
  const numberOfLines = useLineLimit(2)
  const pictureSize = {
    width: displayLandscape ? theme.carouselCardImageWidth : undefined,
    minHeight: theme.carouselCardImageHeight,
    flexShrink: displayLandscape ? 1 : 0,
  }
  const picture = imageUrl ? (
    <CardPicture source={imageUrl} thumbnailSource={thumbnailUrl} style={pictureSize} />
  ) : (
    <View
      style={[
        pictureSize,
        styles.placeholder,
        { backgroundColor: theme.carouselCardImagePlaceholderBackgroundColor },
      ]}
    >
      <ZeltoLogo />
    </View>
  )
  return (
    <PressTarget
      onPress={onPress}
      style={{
        width:
          textWidth +
          (displayLandscape ? theme.carouselCardImageWidth : 0) +
          2 * theme.carouselCardBorderWidth,
        maxWidth: '100%',
      }}
    >
      {(shadeLeft || shadeRight) && <Mask direction={shadeRight ? 'right' : 'left'} />}
      <View
        style={[
          styles.frame,
          {
            flexDirection: displayLandscape ? 'row' : 'column',
            borderColor: theme.carouselCardBorderColor,
            borderWidth: theme.carouselCardBorderWidth,
            borderRadius: displayLandscape
              ? theme.carouselCardLandscapeBorderRadius
              : theme.carouselCardBorderRadius,
          },
        ]}
      >
        {!displayLandscape && picture}
        <View style={[styles.content, displayLandscape && { flexBasis: textWidth }]}>
          <View style={styles.texts}>
            <Heading4 numberOfLines={numberOfLines} style={cardText(theme, 'carouselCardHeader')}>
              {title}
            </Heading4>
            <Label numberOfLines={numberOfLines} style={cardText(theme, 'carouselCardLabel')}>
              {description}
            </Label>
          </View>
          <View style={styles.type}>
            {chooseCarouselIcon(item)}
            <Label
              style={[
                styles.typeInfo,
                cardText(theme, 'carouselCardTimeLabel'),
                { color: theme.carouselCardTimeLabelFontColor },
              ]}
            >
              {typeInfo}
            </Label>
          </View>
        </View>
        {displayLandscape && picture}
      </View>
    </PressTarget>
  )
}
