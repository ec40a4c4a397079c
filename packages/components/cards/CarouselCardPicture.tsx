/*
 * Fills the picture area of a carousel card with the item's image or, failing that, with a
 * coloured box that has a logo in its centre.
 */
import { ZeltoLogo } from '@zelto/icons/svgIcons'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { CardPicture } from './CardPicture'
import { type ContentCardItem } from './ContentCardItem'

interface Props {
  item: ContentCardItem
  style?: StyleProp<ViewStyle>
}

/** The picture of a `CarouselCard`. An item without one has the programme's logo in its place. */
export const CarouselCardPicture = ({ item, style }: Props) => {
  const theme = useTheme()
  // `CardPicture` lays its image out absolutely, so the image adds no height and the frame depends
  // on this minimum. The caller's style comes last and can override it.
  const size = [{ minHeight: theme.carouselCardImageHeight }, style]
  if (item.imageUrl)
    return <CardPicture source={item.imageUrl} thumbnailSource={item.thumbnailUrl} style={size} />
  return (
    <View
      style={[
        size,
        styles.placeholder,
        { backgroundColor: theme.carouselCardImagePlaceholderBackgroundColor },
      ]}
    >
      <ZeltoLogo />
    </View>
  )
}

const styles = StyleSheet.create({ placeholder: { alignItems: 'center', justifyContent: 'center' } })
