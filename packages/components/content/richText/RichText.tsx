import { PortableText } from '@portabletext/react'
import { followLink } from '@zelto/platform/links/followLink'
import { noop } from '@zelto/utils/noop'
import { type ContentBlock } from '@zelto/wire/content'
import { useMemo } from 'react'
import { View } from 'react-native'
import { serializersFor } from './serializers'

interface Props {
  blocks: ContentBlock[]
  /** Makes pictures as wide as the window. */
  isMobile?: boolean
  /** Called with the address of a pressed video. Should stay the same function, since a new one mounts all videos again. */
  handleOpenVideo?: (url: string) => void
  /** Called with the address of a pressed link. Should stay the same function, too. By default links open in the browser. */
  handleLinkPress?: (url: string) => void
}

/** The body of an article, which editors write in the content management system. */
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
