import { TodayCard } from '@zelto/experiences/actions/TodayCard'
import { SyncMeterIcon } from '@zelto/icons/handDrawnIcons'
import { AppText } from '@zelto/theme/AppText'
import { FontWeight } from '@zelto/theme/fonts'
import { tID } from '@zelto/utils/testId'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

const ZELTOMETERSEGMENT_VIEW_TESTID = 'ZeltoMeterSync-View'
const ZELTOMETERSEGMENT_CAPTION_TESTID = 'ZeltoMeterSync-Caption-lastSync'

/** The least height of the button in the card. */
export const METER_BUTTON_HEIGHT = 36

const styles = StyleSheet.create({
  // Replaces the margin of `TodayCard`: the page already has a space between its sections.
  card: { marginTop: 0 },
  // If there isn't enough room for both, `wrap-reverse` puts the button above the caption.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 5,
    rowGap: 4,
    padding: 10,
  },
  meter: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 5 },
  caption: { ...FontWeight.medium, flexShrink: 1, fontSize: 15 },
})

interface Props {
  caption: string
  /** The button beside the caption. */
  children: ReactNode
}

/** The card of the blood meter on Today, with its picture, a caption and a button. */
export const ZeltoMeterSegment = ({ caption, children }: Props) => (
  <TodayCard style={styles.card}>
    <View testID={tID(ZELTOMETERSEGMENT_VIEW_TESTID)} style={styles.row}>
      <View style={styles.meter}>
        <View>
          <SyncMeterIcon />
        </View>
        <AppText testID={tID(ZELTOMETERSEGMENT_CAPTION_TESTID)} style={styles.caption}>
          {caption}
        </AppText>
      </View>
      {children}
    </View>
  </TodayCard>
)
