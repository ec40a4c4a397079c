/*
 * Renders the text above the graphs: the count of days on the programme, a short line, and the
 * period that the graphs cover. The period is derived from the timeframe and the loaded series
 * through `useGraphDomain`, then put into words in the language of the app's texts.
 */
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Separator } from '@zelto/theme/Separator'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage, textLanguage } from '@zelto/utils/messages'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { memo } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { type DatedSeries } from './graphDomain'
import { graphPeriod } from './graphPeriod'
import { useGraphDomain } from './useGraphDomain'

/**
 * The line's width comes to 100 - 200 / 2.2, or about 9.1 percent.
 */
const styles = StyleSheet.create({
  label: { marginBottom: Sizes.SECTION_MARGIN_BOTTOM, paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  days: { marginBottom: Space[2] },
  line: { width: `${100 - 200 / 2.2}%`, alignSelf: 'center' },
})

/** Formats 1234 as "1,234". The first use of the browser's own formatter would take 25 ms. */
const groupDigits = (count: number) => String(count).replace(/\B(?=(\d{3})+$)/g, ',')

interface Props {
  graphTimeframe: GraphTimeframe
  graphData: DatedSeries
  /**
   * Null and 0 both leave out the count. 1 takes the singular message.
   */
  daysOnZelto: number | null
}

/** Says how long the patient has been on the programme, and which dates the graphs show. */
export const GraphsTimeframeLabel = memo(({ graphTimeframe, graphData, daysOnZelto }: Props) => {
  const language = textLanguage(useIntl())
  const domain = useGraphDomain(graphTimeframe, graphData)
  // The `!!` turns a count of 0 into false. A bare 0 would be rendered as a string outside a text
  // element, which React Native rejects.
  return (
    <View style={styles.label}>
      {!!daysOnZelto && (
        <AppText bold alignment="center" style={styles.days}>
          {intlFormatMessage(daysOnZelto === 1 ? messages.dayOnZelto : messages.daysOnZelto, {
            days: groupDigits(daysOnZelto),
          })}
        </AppText>
      )}
      <Separator thickness={2} color={Colors.carbonGray400} margin={Space[3]} style={styles.line} />
      <AppText size={5} alignment="center">
        {graphPeriod(graphTimeframe, domain, language)}
      </AppText>
    </View>
  )
})
