import { type ImageBlock } from '@zelto/wire/content'
import { StyleSheet, View } from 'react-native'
import { ContentPicture } from '../ContentPicture'
import { StandardBodyLight } from './richTextStyles'

const styles = StyleSheet.create({
  caption: { width: '100%', marginTop: 4, marginBottom: 8, textAlign: 'center' },
})

/** A picture in an article, with its caption. Some pictures have no address yet: then only the caption is shown. */
export const FigureBlock = ({ value, isMobile }: { value: ImageBlock; isMobile?: boolean }) => {
  const { imageSourceUrl, asset, image, caption } = value
  if (!imageSourceUrl && !asset && !image?.asset) return null
  return (
    <View testID="styled-image-container">
      {!!imageSourceUrl && (
        <ContentPicture url={imageSourceUrl} themeHeightProp="richTextImageHeight" isMobile={isMobile} />
      )}
      <StandardBodyLight style={styles.caption}>{caption}</StandardBodyLight>
    </View>
  )
}
