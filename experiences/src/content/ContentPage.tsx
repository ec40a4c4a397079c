import { Article } from '@zelto/components/content/article/Article'
import { FoodDetails } from '@zelto/components/content/food/FoodDetails'
import { Recipe } from '@zelto/components/content/recipe/Recipe'
import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { moveFocus } from '@zelto/platform/keyboardFocus'
import { useEffect, useRef, useState } from 'react'
import { type Text } from 'react-native'
import { type ContentIdentifiers, identifiersOf, loadContent } from './loadContent'
import { LoadedContent, useContentLoad } from './LoadedContent'

interface Props extends ContentIdentifiers {
  client: RestClient
  isMobile?: boolean
  bookmarksEnabled?: boolean
  handleOpenVideo?: (url: string) => void
  handleLinkPress?: (url: string) => void
  showBookmarkToast?: () => void
}

/** The heading of the content, which takes the focus when the page shows another one. */
const useTitleFocus = (content: unknown) => {
  const title = useRef<Text>(null)
  const hadContent = useRef(false)
  useEffect(() => {
    if (!content) return undefined
    if (!hadContent.current) {
      hadContent.current = true
      return undefined
    }
    // The heading gets its level first, for which a browser makes a new element.
    const timer = setTimeout(() => moveFocus(title.current))
    return () => clearTimeout(timer)
  }, [content])
  return title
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
  const subject = Object.values(identifiersOf(identifiers)).join('\n')
  const loaded = useContentLoad(() => loadContent(client, identifiers), subject)
  const titleRef = useTitleFocus(loaded.data)
  // If an article can't be loaded, the one with the link to it stays.
  const [latest, setLatest] = useState(loaded.data)
  if (loaded.data && loaded.data !== latest) setLatest(loaded.data)
  const common = { isMobile, showBookmarkToast, titleRef }
  return (
    <LoadedContent loaded={loaded.hasFailed ? { ...loaded, data: latest } : loaded}>
      {content => {
        if (content._type === 'food')
          return <FoodDetails {...common} data={content.data} contentId={content.foodId} />
        const bookmarked = { ...common, bookmarksEnabled, contentId: content._id }
        if (content._type === 'recipe') return <Recipe {...bookmarked} data={content} />
        return (
          <Article
            {...bookmarked}
            data={content}
            handleOpenVideo={handleOpenVideo}
            handleLinkPress={handleLinkPress}
          />
        )
      }}
    </LoadedContent>
  )
}

/** An article, a recipe or a food, by one of its identifiers. */
export const ContentPage = withZelto(Page)
