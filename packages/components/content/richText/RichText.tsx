import { PortableText } from '@portabletext/react'
import { followLink } from '@zelto/platform/links/followLink'
import { noop } from '@zelto/utils/noop'
import { type ContentBlock } from '@zelto/wire/content'
import { useMemo } from 'react'
import { View } from 'react-native'
import { serializersFor } from './serializers'

interface Props {
  blocks: ContentBlock[]
  isMobile?: boolean
  /** Both handlers should stay the same ones: new ones draw all links and videos anew. */
  handleOpenVideo?: (url: string) => void
  handleLinkPress?: (url: string) => void
}

/** The body of an article, as the editors have written it. */
export const RichText = ({
  blocks,
  isMobile = false,
  handleOpenVideo = noop,
  handleLinkPress = followLink,
}: Props) => {
  const serializers = useMemo(
    () => serializersFor({ isMobile, handleOpenVideo, handleLinkPress }),
    [isMobile, handleOpenVideo, handleLinkPress],
  )
  return (
    blocks.length > 0 && (
      <View>
        <PortableText value={blocks} components={serializers} />
      </View>
    )
  )
}
