import { primitives } from '@zelto/tokens/primitives'
import { StyleSheet } from 'react-native'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { Heading4, Label } from '../text/textFamily'
import { CardPicture } from './CardPicture'
import { cardText } from './cardText'
import { type ContentCardItem } from './ContentCardItem'

/**
 * A chat message in a bubble, with a picture of its author. Messages from the user are at the right. Those to the user are at
 * the left, above the name of the coach who wrote them.
 */
export const ChatMessage = ({ item }: { item: ContentCardItem }) => {
  const theme = useTheme()
  const { description, imageUrl, subType, coachName } = item
  const isFromUser = subType === 'fromUser'
  const authorPicture = imageUrl && <CardPicture source={imageUrl} style={styles.authorPicture} />
  return (
    <>
      <Row alignItems="flex-end" justifyContent={isFromUser ? 'flex-end' : 'flex-start'} style={styles.row}>
        {!isFromUser && authorPicture}
        <Label style={[styles.bubble, isFromUser ? styles.fromUser : styles.toUser]}>{description}</Label>
        {isFromUser && authorPicture}
      </Row>
      {!isFromUser && !!coachName && (
        <Heading4 style={[cardText(theme, 'listCardHeader'), styles.coachName]}>{coachName}</Heading4>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  row: { gap: 8 },
  authorPicture: { width: 32, height: 32, borderRadius: 30 },
  bubble: {
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    lineHeight: 16,
  },
  fromUser: { backgroundColor: primitives.color.oxygenBlue100, marginLeft: '12%' },
  toUser: {
    backgroundColor: primitives.color.white,
    borderWidth: 1,
    borderColor: primitives.color.calciumBlue100,
    marginRight: '12%',
  },
  coachName: { fontSize: 14, lineHeight: 18 },
})
