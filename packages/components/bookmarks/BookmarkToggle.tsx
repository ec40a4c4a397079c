import { BookmarkIcon } from '@zelto/icons/handDrawn/controls'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet } from 'react-native'
import { Button } from '../buttons/Button'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { type BookmarkableContent, type BookmarkOptions, useBookmark } from './useBookmark'

interface Props extends BookmarkOptions {
  content: BookmarkableContent
}

/** The button of `BookmarkButton`, shown once it is known whether the content has a bookmark. */
export const BookmarkToggle = ({ content, ...options }: Props) => {
  const bookmark = useBookmark(content, options)
  return content.contentType === 'communityPost' ? (
    <PostButton {...bookmark} />
  ) : (
    <ContentButton {...bookmark} />
  )
}

type ButtonProps = ReturnType<typeof useBookmark>

/** One of the buttons in the row below a post. The text stays the same; a bookmark only changes the colour. */
const PostButton = ({ isBookmarked, isSubmitting, toggleBookmark }: ButtonProps) => {
  const theme = useTheme()
  const color = isBookmarked ? theme.buttonSecondaryBackgroundColor : theme.textBaseColor
  const fillColor = isBookmarked ? color : 'none'
  return (
    <PressTarget
      aria-pressed={isBookmarked}
      disabled={isSubmitting}
      onPress={toggleBookmark}
      style={styles.postButton}
    >
      <BookmarkIcon color={color} secondColor={fillColor} />
      <Base message={messages.bookmark} style={[styles.postLabel, { color }]} />
    </PressTarget>
  )
}

/** The button below the title of an article, a recipe or a food. */
const ContentButton = ({ isBookmarked, isSubmitting, toggleBookmark }: ButtonProps) => {
  const { buttonSecondaryBackgroundColor: color } = useTheme()
  const fillColor = isBookmarked ? color : 'none'
  return (
    <Button
      size="small"
      width="narrow"
      appearance="outline"
      intent="secondary"
      labelMessage={isBookmarked ? messages.bookmarked : messages.bookmark}
      iconBefore={<BookmarkIcon width={12} height={15} color={color} secondColor={fillColor} />}
      disabled={isSubmitting}
      onPress={toggleBookmark}
      style={styles.contentButton}
    />
  )
}

const styles = StyleSheet.create({
  postButton: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 4, marginHorizontal: 10 },
  postLabel: { fontWeight: 'bold' },
  contentButton: { paddingVertical: 4, paddingHorizontal: 16 },
})
