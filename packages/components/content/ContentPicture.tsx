import { isWebPage } from '@zelto/platform/links'
import { addSearchParam } from '@zelto/utils/urls'
import { StyleSheet, View } from 'react-native'
import { ProgressiveImage } from './ProgressiveImage'

const styles = StyleSheet.create({ limited: { maxWidth: 624 } })

interface Props {
  url: string
  altText?: string
  themeHeightProp: 'articleHeaderImageHeight' | 'richTextImageHeight'
  /** Centres it in the page, however wide that is. */
  isMobile?: boolean
}

/** A picture of an article, a recipe or a food. A small one of its server is shown until it has loaded. */
export const ContentPicture = ({ url, altText, themeHeightProp, isMobile = false }: Props) => (
  <View style={!isMobile && styles.limited}>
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
