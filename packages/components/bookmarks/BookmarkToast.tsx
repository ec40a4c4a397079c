import { useAnnounced } from '@zelto/platform/announcements'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/messages'
import { isWindowLg, isWindowXL } from '@zelto/utils/windowSize'
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Toast } from '../progress/Toast'
import { Base } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

const WIDTH = 250
const ABOVE_EDGE = 24
/** The bar at the bottom of the website in narrow windows. */
const BAR_HEIGHT = 60

const styles = StyleSheet.create({
  box: { width: WIDTH, padding: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  text: { color: 'white', fontSize: 14, lineHeight: 18 },
  link: { fontWeight: 'bold' },
})

interface Props {
  /** Adds a link that shows the bookmarks. */
  handleClick?: () => void
  /** Whether the person has the Discover tab, where the toast says that the bookmarks are. */
  hasDiscover?: boolean
  isMobile?: boolean
  isCommunity?: boolean
}

/** Tells that a bookmark was saved. Each bookmark needs a toast of its own, with a new key. */
export const BookmarkToast = ({
  handleClick,
  hasDiscover = true,
  isMobile = false,
  isCommunity = false,
}: Props) => {
  const [isOpen, setOpen] = useState(true)
  const message = handleClick || !hasDiscover ? messages.savedToBookmarks : messages.viewBookmarksInDiscover
  useAnnounced(useMessageText(message))
  const { width } = useWindowDimensions()
  const hasBar = !isMobile && !isCommunity && !isWindowLg(width) && !isWindowXL(width)
  return (
    <Toast
      isOpen={isOpen}
      isMobile={isMobile}
      notificationType="info"
      height={100}
      slideEndPosition={ABOVE_EDGE + (hasBar ? BAR_HEIGHT : 0)}
      animationDuration={500}
      timeoutDuration={5000}
      positionValues={{ left: (width - WIDTH) / 2, ...(isMobile && { position: 'absolute' }) }}
      style={styles.box}
      handleClose={() => setOpen(false)}
    >
      {handleClick ? (
        <View style={styles.row}>
          <Base message={message} style={styles.text} />
          <Base
            message={messages.viewBookmarks}
            {...textPress(handleClick)}
            style={[styles.text, styles.link]}
          />
        </View>
      ) : (
        <Base message={message} style={styles.text} />
      )}
    </Toast>
  )
}
