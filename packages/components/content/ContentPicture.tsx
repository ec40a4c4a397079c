import { isWebPage } from '@zelto/platform/links'
import { addSearchParam } from '@zelto/utils/urls'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { ProgressiveImage } from './ProgressiveImage'

const styles = StyleSheet.create({ limited: { maxWidth: 624 }, centred: { alignSelf: 'center' } })

interface Props {
  url: string
  altText?: string
  themeHeightProp: 'articleHeaderImageHeight' | 'richTextImageHeight'
  /** As wide as the window, across the margins of the page around it. */
  isMobile?: boolean
}

/** A picture of an article, a recipe or a food. A small one of its server is shown until it has loaded. */
export const ContentPicture = ({ url, altText, themeHeightProp, isMobile = false }: Props) => {
  const { width } = useWindowDimensions()
  return (
    <View style={[styles.limited, isMobile && [styles.centred, { width }]]}>
      <ProgressiveImage
        imageProps={{
          source: { uri: url },
          accessibilityLabel: altText || undefined,
          resizeMode: 'contain',
          themeHeightProp,
        }}
        thumbnailSource={{ uri: isWebPage(url) ? addSearchParam(url, 'w', '50') : url }}
      />
    </View>
  )
}
