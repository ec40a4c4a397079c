import { BookmarkToast } from '@zelto/components/bookmarks/BookmarkToast'
import { resolveContentIdentifierFromUrl } from '@zelto/experiences/content/contentLinks'
import { ContentPage } from '@zelto/experiences/content/ContentPage'
import { type ContentIdentifiers, pickIdentifiers } from '@zelto/experiences/content/loadContent'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { useCallback, useReducer, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { MAX_CONTENT_WIDTH } from '../../components/layout/ScreenWidth'
import { useFlags } from '../../flags/useFlags'
import { navigateToVideoOverlay } from '../../navigation/overlays'
import { NavigationRouter, navigateTo } from '../../navigation/router'
import { useModalScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectAuthToken } from '../../store/slices/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectAccountType } from '../../store/slices/user'
import { CloseFooter } from './CloseFooter'
import { videoSource } from './videoSource'

const FLAGS = { bookmarksEnabled: ['bookmarks', 'getBooleanFlag'] } as const

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Clips the toast while it slides in from behind the footer.
  page: { flex: 1, overflow: 'hidden' },
  content: {
    width: '100%',
    maxWidth: MAX_CONTENT_WIDTH,
    alignSelf: 'center',
    padding: Sizes.GUTTER_SIZE_LARGE,
  },
})

/** Whether the content is still on the older website, and has no page in the app yet. A feature flag lists such content. */
const isOnlyOnWebsite = (content: ContentIdentifiers) => {
  const idsOnWebsite = NavigationRouter.deprecateWordpress?.resources_not_to_redirect ?? []
  return Object.values(content).some(id => idsOnWebsite.includes(id))
}

/** Shows an article, a recipe or a food. Links to other content open in the same modal. */
const ContentPageModal = ({ componentId, ...props }: ScreenProps & ContentIdentifiers) => {
  useModalScreen(componentId)
  const close = useCloseScreen()
  const { bookmarksEnabled } = useFlags(FLAGS).flags
  const websiteURL = useSelector(selectWebsiteURL)
  const token = useSelector(selectAuthToken)
  const isApplicant = useSelector(selectAccountType) === 'applicant'
  const [current, setCurrent] = useState(() => pickIdentifiers(props))
  const [savedBookmarks, showBookmarkToast] = useReducer((count: number) => count + 1, 0)
  const page = useRef<ScrollView>(null)

  const openVideo = useCallback(
    (url: string) => void navigateToVideoOverlay({ source: videoSource(url, token, websiteURL) }),
    [token, websiteURL],
  )
  const openLink = useCallback(
    (url: string) => {
      const linked = resolveContentIdentifierFromUrl(url, websiteURL)
      if (!linked || isOnlyOnWebsite(linked)) return navigateTo({ id: url })
      page.current?.scrollTo({ y: 0, animated: false })
      setCurrent(linked)
    },
    [websiteURL],
  )

  return (
    <View style={styles.screen}>
      <View style={styles.page}>
        <ScrollView ref={page} contentContainerStyle={styles.content}>
          <ContentPage
            {...current}
            isMobile
            bookmarksEnabled={bookmarksEnabled}
            handleOpenVideo={openVideo}
            handleLinkPress={openLink}
            showBookmarkToast={showBookmarkToast}
          />
        </ScrollView>
        {savedBookmarks > 0 && <BookmarkToast key={savedBookmarks} isMobile hasDiscover={!isApplicant} />}
      </View>
      <CloseFooter onClose={close} />
    </View>
  )
}
ContentPageModal.options = {
  // The screen itself doesn't reach below the clock, nor beside a notch.
  statusBar: { background: Colors.white },
  layout: { background: Colors.white },
  // For when the modal is opened in a stack of screens. `modalTable` opens it without a stack, and so without a top bar.
  topBar: { visible: true, title: { text: 'Content Page ' } },
}

export default ContentPageModal
