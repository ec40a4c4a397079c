import { Article } from '@zelto/components/content/article/Article'
import { FoodDetails } from '@zelto/components/content/food/FoodDetails'
import { Recipe } from '@zelto/components/content/recipe/Recipe'
import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { moveFocus } from '@zelto/platform/keyboardFocus'
import { useLastDefined } from '@zelto/ui-kit/hooks/useLastDefined'
import { useEffect, useRef } from 'react'
import { type Text } from 'react-native'
import { type ContentIdentifiers, loadContent, pickIdentifiers } from './loadContent'
import { LoadedContent, useContentLoad } from './LoadedContent'

interface Props extends ContentIdentifiers {
  client: RestClient
  isMobile?: boolean
  bookmarksEnabled?: boolean
  handleOpenVideo?: (url: string) => void
  /** Called for links in an article. Passing other identifiers then replaces the content of this page. */
  handleLinkPress?: (url: string) => void
  /** Called when the person has bookmarked the content. */
  showBookmarkToast?: () => void
}

/**
 * Returns a ref for the title. When a link replaces the content of the page, the focus moves to the new title, so that screen
 * readers begin there. The first content doesn't need that, since it opens together with its screen.
 */
const useTitleFocus = (content: unknown) => {
  const titleRef = useRef<Text>(null)
  const hasHadContent = useRef(false)
  useEffect(() => {
    if (!content) return undefined
    if (!hasHadContent.current) {
      hasHadContent.current = true
      return undefined
    }
    // In a browser, `HeadingText` draws a new title as <h2>, and at once replaces it by an <h1>, since it is the first
    // heading. Without the timeout the <h2> would get the focus, and lose it again.
    const timer = setTimeout(() => moveFocus(titleRef.current))
    return () => clearTimeout(timer)
  }, [content])
  return titleRef
}

const Page = ({
  client,
  isMobile = false,
  bookmarksEnabled = false,
  handleOpenVideo,
  handleLinkPress,
  showBookmarkToast,
  ...identifiers
}: Props) => {
  // `useContentLoad` loads again when this text changes.
  const contentKey = Object.values(pickIdentifiers(identifiers)).join('\n')
  const loaded = useContentLoad(() => loadContent(client, identifiers), contentKey)
  const titleRef = useTitleFocus(loaded.data)

  // If the article behind a link can't be loaded, the article with the link comes back, below the error.
  const lastContent = useLastDefined(loaded.data)
  const shown = loaded.hasFailed ? { ...loaded, data: lastContent } : loaded

  const commonProps = { isMobile, showBookmarkToast, titleRef }
  return (
    <LoadedContent loaded={shown}>
      {content => {
        if (content._type === 'food')
          return <FoodDetails {...commonProps} data={content.data} contentId={content.foodId} />

        const bookmarkProps = { ...commonProps, bookmarksEnabled, contentId: content._id }
        if (content._type === 'recipe') return <Recipe {...bookmarkProps} data={content} />
        return (
          <Article
            {...bookmarkProps}
            data={content}
            handleOpenVideo={handleOpenVideo}
            handleLinkPress={handleLinkPress}
          />
        )
      }}
    </LoadedContent>
  )
}

/** Loads and shows an article, a recipe or a food, which is given by one of its identifiers. */
export const ContentPage = withZelto(Page)
