/*
 * Draws one card of an activity from top to bottom. The elements of the body go through
 * StructuredChatBody one by one, then the actions go through StructuredChatActionFactory into a
 * row. Each button passes on its index, by which the choice can later name it. A card without a
 * body shows just its buttons, and one without actions has no row.
 */
import { Card } from '@zelto/components/cards/Card'
import { Shadows } from '@zelto/theme/shadows'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type StructuredChatCard } from '@zelto/wire/structuredChat'
import { StyleSheet, View } from 'react-native'
import { StructuredChatActionFactory } from './StructuredChatActionFactory'
import { StructuredChatBody } from './StructuredChatBody'

/**
 * With flex 1 the buttons of a row share its width equally, however long their titles are.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    gap: Space[6],
    paddingHorizontal: Sizes.ADAPTIVE_CARD_PADDING_X,
    paddingVertical: Sizes.ADAPTIVE_CARD_PADDING_Y,
    boxShadow: Shadows.chatBubble,
  },
  actions: { flexDirection: 'row', justifyContent: 'space-evenly', gap: Space[3] },
  action: { flex: 1, alignItems: 'center' },
})

/** A card of the bot: texts, pictures and text inputs, and below them a row of buttons. */
export const StructuredChatAttachment = ({ card: { body = [], actions } }: { card: StructuredChatCard }) => (
  <Card style={styles.card}>
    {body.map((element, index) => (
      <StructuredChatBody key={index} element={element} />
    ))}
    {actions && (
      <View style={styles.actions}>
        {actions.map((action, index) => (
          <View key={index} style={styles.action}>
            <StructuredChatActionFactory action={action} index={index} />
          </View>
        ))}
      </View>
    )}
  </Card>
)
