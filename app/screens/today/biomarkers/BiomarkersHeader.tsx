import { TILE_ICON_COLOR } from '@zelto/components/labels/IconTile'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { MeterPlus } from '@zelto/icons/handDrawnIcons'
import { GutterView } from '@zelto/theme/GutterView'
import { Space } from '@zelto/theme/space'
import { useHasRoomForIcons } from '@zelto/theme/useHasRoomForIcons'
import { messages } from '@zelto/translations/messages'
import { type ComponentProps } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import SectionHeader from '../../../components/text/SectionHeader'

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', paddingTop: Space[5], paddingBottom: Space[4] },
  title: { flexGrow: 1, paddingTop: 0, paddingBottom: 0 },
})

/** The icon before the title, with the space behind it. */
const ICON_WIDTH = 48
/** The average width of the title's letters, unless the phone has larger ones. */
const LETTER_WIDTH = 12
/** How much the title grows at most with the phone's font size: the limit of `AppText`. */
const MAX_SCALE = 1.4

/** The title of the section for readings. Applicants see it in another colour. */
export const BiomarkersHeader = (
  props: Pick<ComponentProps<typeof SectionHeader>, 'accessory' | 'textStyle'>,
) => {
  const words = useMessageText(messages.biomarkerHeading).split(' ')
  const letters = Math.max(...words.map(({ length }) => length))
  const scale = Math.min(useWindowDimensions().fontScale, MAX_SCALE)
  // If the title's longest word doesn't fit beside the button, such as "biomarcadores", the button goes below the title.
  const flexBasis = (useHasRoomForIcons() ? ICON_WIDTH : 0) + letters * LETTER_WIDTH * scale
  return (
    <GutterView fills={false}>
      <SectionHeader
        {...props}
        size="Medium"
        showSeparator={false}
        bottomMargin={false}
        labelMessage={messages.biomarkerHeading}
        icon={<MeterPlus color={TILE_ICON_COLOR} />}
        style={styles.row}
        textContainerStyle={[styles.title, { flexBasis }]}
      />
    </GutterView>
  )
}
