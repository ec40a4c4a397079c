import { addSearchParam } from '@zelto/utils/urls'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { ProgressiveImage } from './ProgressiveImage'

const styles = StyleSheet.create({
  start: { alignItems: 'flex-start' },
  centered: { alignItems: 'center' },
  limited: { maxWidth: 624 },
})

interface Props {
  url: string
  altText?: string
  themeHeightProp: 'articleHeaderImageHeight' | 'richTextImageHeight'
  /** Centres it, as on phones. Otherwise it isn't wider than a column of text. */
  isMobile?: boolean
}

/** A picture of an article, a recipe or a food. A small one of its server is shown until it has loaded. */
export const ContentPicture = ({ url, altText, themeHeightProp, isMobile = false }: Props) => {
  const { width } = useWindowDimensions()
  return (
    <View style={isMobile ? styles.centered : styles.start}>
      <ProgressiveImage
        imageProps={{
          source: { uri: url },
          accessibilityLabel: altText || undefined,
          resizeMode: 'contain',
          width,
          themeHeightProp,
          style: !isMobile && styles.limited,
        }}
        thumbnailSource={{ uri: addSearchParam(url, 'w', '50') }}
      />
    </View>
  )
}
