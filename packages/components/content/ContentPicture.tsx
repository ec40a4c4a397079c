import { isWebPage } from '@zelto/platform/links'
import { addSearchParam } from '@zelto/utils/urls'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { ProgressiveImage } from './ProgressiveImage'

const styles = StyleSheet.create({ limitedWidth: { maxWidth: 624 }, centred: { alignSelf: 'center' } })

interface Props {
  url: string
  altText?: string
  themeHeightProp: 'articleHeaderImageHeight' | 'richTextImageHeight'
  /** Makes the picture as wide as the window, even if the page around it has margins. */
  isMobile?: boolean
}

/** A picture of an article, a recipe or a food. Until it has loaded, a small version is shown, which its server makes. */
export const ContentPicture = ({ url, altText, themeHeightProp, isMobile = false }: Props) => {
  const { width } = useWindowDimensions()
  // Other addresses, such as "data:…", have no server that could make the picture smaller.
  const thumbnailUrl = isWebPage(url) ? addSearchParam(url, 'w', '50') : url
  return (
    <View style={[styles.limitedWidth, isMobile && [styles.centred, { width }]]}>
      <ProgressiveImage
        imageProps={{
          source: { uri: url },
          accessibilityLabel: altText || undefined,
          resizeMode: 'contain',
          themeHeightProp,
        }}
        thumbnailSource={{ uri: thumbnailUrl }}
      />
    </View>
  )
}
