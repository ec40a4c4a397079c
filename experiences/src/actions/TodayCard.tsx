import { Card } from '@zelto/components/cards/Card'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/** The space above each card and callout in the list of action cards. As a part of them, it closes with them. */
export const CARD_DISTANCE = 16

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 600, marginTop: CARD_DISTANCE, overflow: 'hidden' },
})

/** The frame of an action card, on Today and in the treatment journey. */
export const TodayCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <Card style={[styles.card, style]}>{children}</Card>
)
