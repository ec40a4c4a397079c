/*
 * Lays out an article from top to bottom: the header with an optional bookmark button, the picture
 * if it has an address, and the rich text. `isMobile` decides the margins at the sides and is
 * handed on to the picture and the text. The handlers for links and videos aren't used here, but
 * go to `RichText` with the rest of the props.
 */
import { type ArticleContent } from '@zelto/wire/content'
import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { BookmarkButton } from '../../bookmarks/BookmarkButton'
import { useTheme } from '../../styled'
import { ContentHeader, type TitleProps } from '../ContentHeader'
import { ContentPicture } from '../ContentPicture'
import { RichText } from '../richText/RichText'

/**
 * The space below the picture belongs to the view around it, so an article without a picture
 * leaves no gap.
 */
const styles = StyleSheet.create({ page: { width: '100%' }, picture: { marginBottom: 32 } })

interface Props
  extends
    TitleProps,
    Pick<ComponentProps<typeof RichText>, 'isMobile' | 'handleOpenVideo' | 'handleLinkPress'> {
  data: ArticleContent
  /** The id under which the article is bookmarked. Without it there is no bookmark button. */
  contentId?: string
  /**
   * A `contentId` isn't enough for the button: this has to be true as well, and it is false by
   * default.
   */
  bookmarksEnabled?: boolean
  showBookmarkToast?: () => void
}

/** A whole article: its title, its picture and its text. */
export const Article = ({
  data: { title, previewText = '', heroImage, body },
  isMobile = false,
  contentId,
  bookmarksEnabled = false,
  showBookmarkToast,
  titleRef,
  ...linkAndVideoHandlers
}: Props) => {
  // With a margin of 40, the header has 40 on all sides if `isMobile` is false, but only above and
  // below if it is true. The offset moves the header alone, not the text below.
  const { articleMargin: margin, articleHeaderWebLeftOffset } = useTheme()
  // The app's page around the article has margins of its own.
  const marginHorizontal = isMobile ? 0 : margin
  return (
    <View style={styles.page}>
      <View
        style={[
          { marginVertical: margin, marginHorizontal },
          !isMobile && { paddingLeft: articleHeaderWebLeftOffset },
        ]}
      >
        <ContentHeader title={title} subtitle={previewText} titleRef={titleRef}>
          {!!contentId && bookmarksEnabled && (
            <BookmarkButton
              contentType="article"
              contentId={contentId}
              title={title}
              description={previewText}
              showBookmarkToast={showBookmarkToast}
            />
          )}
        </ContentHeader>
      </View>
      {!!heroImage?.imageUrl && (
        <View style={styles.picture}>
          <ContentPicture
            url={heroImage.imageUrl}
            altText={heroImage.altText}
            themeHeightProp="articleHeaderImageHeight"
            isMobile={isMobile}
          />
        </View>
      )}
      <View style={{ marginHorizontal, marginBottom: margin }}>
        <RichText {...linkAndVideoHandlers} isMobile={isMobile} blocks={body} />
      </View>
    </View>
  )
}
