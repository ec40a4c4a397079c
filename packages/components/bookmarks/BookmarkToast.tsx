import { useAnnounced } from '@zelto/platform/announcements'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/messages'
import { isWindowMd, isWindowSm } from '@zelto/utils/windowSize'
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Toast } from '../progress/Toast'
import { Base } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

const WIDTH = 250
const SPACE_BELOW = 24
/** Websites have a navigation bar at the bottom of narrow windows. */
const NAVIGATION_BAR_HEIGHT = 60

interface TextProps {
  /** Opens the list of bookmarks. With it, the toast has a link "View Bookmarks". */
  handleClick?: () => void
  /** Whether this person's app has the Discover tab, which contains the bookmarks. Then a toast without a link names the tab. */
  hasDiscover?: boolean
}

const SavedText = ({ handleClick, hasDiscover = true }: TextProps) => {
  const isTabNamed = hasDiscover && !handleClick
  const message = isTabNamed ? messages.viewBookmarksInDiscover : messages.savedToBookmarks
  useAnnounced(useMessageText(message))

  const text = <Base message={message} style={styles.text} />
  if (!handleClick) return text
  return (
    <View style={styles.textAndLink}>
      {text}
      <Base message={messages.viewBookmarks} {...textPress(handleClick)} style={[styles.text, styles.link]} />
    </View>
  )
}

interface Props extends TextProps {
  /** Set by the app, and left out by websites. */
  isMobile?: boolean
  /** Set by the website's community pages, which have no navigation bar. */
  isCommunity?: boolean
}

/**
 * Tells people that their bookmark was saved, and where to find it. The toast closes by itself and doesn't open again, so
 * give it a new `key` for each saved bookmark.
 */
export const BookmarkToast = ({ isMobile: isInApp = false, isCommunity = false, ...text }: Props) => {
  const [isOpen, setIsOpen] = useState(true)
  const { width: windowWidth } = useWindowDimensions()
  const isNarrowWindow = isWindowSm(windowWidth) || isWindowMd(windowWidth)
  const hasNavigationBar = isNarrowWindow && !isInApp && !isCommunity
  return (
    <Toast
      isOpen={isOpen}
      notificationType="info"
      height={100}
      slideEndPosition={SPACE_BELOW + (hasNavigationBar ? NAVIGATION_BAR_HEIGHT : 0)}
      animationDuration={500}
      timeoutDuration={5000}
      positionValues={{
        left: (windowWidth - WIDTH) / 2,
        // In the app the toast belongs to its page. On websites it stays at the bottom of the window, as `Toast` does by default.
        ...(isInApp && { position: 'absolute' }),
      }}
      style={styles.toast}
      handleClose={() => setIsOpen(false)}
    >
      <SavedText {...text} />
    </Toast>
  )
}

const styles = StyleSheet.create({
  toast: { width: WIDTH, padding: 8 },
  textAndLink: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  text: { color: 'white', fontSize: 14, lineHeight: 18 },
  link: { fontWeight: 'bold' },
})
