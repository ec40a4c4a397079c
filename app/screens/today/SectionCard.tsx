import { Card } from '@zelto/components/cards/Card'
import { GutterView } from '@zelto/theme/GutterView'
import { Space } from '@zelto/theme/space'
import { useHasRoomForIcons } from '@zelto/theme/useHasRoomForIcons'
import { StyleSheet, type ViewProps } from 'react-native'

// The header of the section has its own space above it.
const styles = StyleSheet.create({
  card: { paddingHorizontal: Space[6], paddingBottom: Space[6] },
  narrow: { paddingHorizontal: Space[4] },
})

/** A section of Today that stands on a card of its own, below a header. */
export const SectionCard = (props: ViewProps) => (
  <GutterView fills={false}>
    <Card {...props} style={[styles.card, !useHasRoomForIcons() && styles.narrow]} />
  </GutterView>
)
