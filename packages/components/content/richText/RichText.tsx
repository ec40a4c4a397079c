import { PortableText } from '@portabletext/react'
import { followLink } from '@zelto/platform/links/followLink'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { type ContentBlock } from '@zelto/wire/content'
import { useMemo } from 'react'
import { View } from 'react-native'
import { serializersFor } from './serializers'

interface Props {
  blocks: ContentBlock[]
  /** Makes pictures as wide as the window. */
  isMobile?: boolean
  /** Called with the address of a pressed video. */
  handleOpenVideo?: (url: string) => void
  /** Called with the address of a pressed link. By default links open in the browser. */
  handleLinkPress?: (url: string) => void
}

/** The body of an article, which editors write in the content management system. */
export const RichText = ({
  blocks,
  isMobile = false,
  handleOpenVideo = noop,
  handleLinkPress = followLink,
}: Props) => {
  // New serializers would make React mount all links and videos again. So they stay the same, and call the latest handlers.
  const handlers = useLatest({ handleOpenVideo, handleLinkPress })
  const serializers = useMemo(
    () =>
      serializersFor({
        isMobile,
        handleOpenVideo: url => handlers.current.handleOpenVideo(url),
        handleLinkPress: url => handlers.current.handleLinkPress(url),
      }),
    [isMobile, handlers],
  )
  return (
    blocks.length > 0 && (
      <View>
        <PortableText value={blocks} components={serializers} />
      </View>
    )
  )
}
