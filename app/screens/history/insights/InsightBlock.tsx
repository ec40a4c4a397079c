/*
 * Draws one insight block: a title with its unit, then either the start, the end and the change of
 * each value, or a single text that asks for more readings. The insights arrive already parsed, so
 * their numbers are finished strings and nothing is calculated here. One locked insight is enough
 * to replace the figures of the whole block. The timeframe affects only the captions, and the
 * category appears only in the locked text.
 */
import { Body, HelperText } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { ArrowDown, ArrowUp, Lock } from '@zelto/icons/handDrawnIcons'
import { Colors } from '@zelto/theme/colors'
import { InterposeView } from '@zelto/theme/InterposeView'
import { Sizes } from '@zelto/theme/sizes'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { textLanguage } from '@zelto/utils/messages'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { useIntl } from 'react-intl'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { getHelperText } from './getHelperText'
import { type ParsedInsight, type OpenInsight } from './parseInsight'

const styles = StyleSheet.create({
  block: { marginHorizontal: Sizes.GUTTER_SIZE_LARGE },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  title: { fontSize: 14, fontWeight: '500' },
  small: { fontSize: 13 },
  stats: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: 8, rowGap: 8 },
  // With the largest letters of a phone the value comes below its caption.
  stat: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    flexGrow: 1,
    flexShrink: 1,
    marginRight: 10,
    columnGap: 8,
  },
  value: { fontSize: 16, fontWeight: '500' },
  rule: { height: 1, backgroundColor: Colors.carbonGray400, alignSelf: 'stretch' },
  valueRule: { marginVertical: 4 },
  changeRule: { marginHorizontal: 4 },
  changes: { marginLeft: 'auto', borderRadius: 4, backgroundColor: Colors.carbonGray200 },
  change: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 2,
    columnGap: 4,
  },
  locked: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
    padding: 4,
    borderRadius: 4,
    backgroundColor: Colors.calciumBlue100,
  },
  lock: { marginRight: 4, paddingVertical: 14 },
  lockedText: {
    flex: 1,
    paddingHorizontal: 4,
    fontSize: 13,
    fontWeight: '500',
    color: Colors.calciumBlue700,
  },
})

/**
 * One caption with its values in the order of the insights. The start column, the end column and
 * the changes are built from the same list, so the same position means the same reading in all
 * three. The index can be the key because these rows hold no state of their own.
 */
const TrendValue = ({ caption, values }: { caption: string; values: string[] }) => (
  <View style={styles.stat}>
    <HelperText style={styles.small}>{caption}</HelperText>
    <InterposeView alignItems="center" with={<View style={[styles.rule, styles.valueRule]} />}>
      {values.map((value, index) => (
        <Body key={index} style={styles.value}>
          {value}
        </Body>
      ))}
    </InterposeView>
  </View>
)

/**
 * Takes the whole open insight as props but uses only the change and its direction. The minus sign
 * of a fall is already part of the text, so the arrow comes on top of the sign.
 */
const Change = ({ change, direction }: OpenInsight) => {
  // Icons don't grow with the font setting by themselves, so the size is multiplied by it: at a
  // font scale of 1.5 the arrow measures 18.
  const size = 12 * useWindowDimensions().fontScale
  // Without a direction this picks ArrowDown, but the check on `direction` below keeps it from
  // being drawn. That happens when both rounded values are equal, and the change then stands
  // alone, for example as "0.0".
  const Arrow = direction === 'up' ? ArrowUp : ArrowDown
  return (
    <View style={styles.change}>
      {direction && <Arrow width={size} height={size} strokeWidth={2} color={Colors.carbonGray600} />}
      <Body style={styles.value}>{change}</Body>
    </View>
  )
}

/**
 * Replaces the figures when a value is missing. The message is copied before the category is
 * added, so the shared descriptor in `messages` stays unchanged for its next use.
 */
const LockedText = ({ category, isMissingBaseline }: { category: string; isMissingBaseline: boolean }) => {
  const size = 16 * useWindowDimensions().fontScale
  // A missing baseline means that the last seven days have readings but the first seven don't. The
  // other text covers a missing current value, including the case that both are missing or that
  // parsing failed.
  const message = isMissingBaseline
    ? messages.lockedInsightMissingBaseline
    : messages.lockedInsightMissingCurrent
  return (
    <View style={styles.locked}>
      <View style={styles.lock}>
        <Lock width={size} height={size} strokeWidth={2} color={Colors.calciumBlue700} />
      </View>
      <HelperText style={styles.lockedText} message={{ ...message, values: { category } }} />
    </View>
  )
}

interface Props {
  title: MessageDescriptor
  unit: MessageDescriptor
  /** One, or those of the systolic and the diastolic pressure, which are shown one above the other. */
  insights: ParsedInsight[]
  /** What was measured, for the text that asks for more readings. */
  category: string
  graphTimeframe: GraphTimeframe
}

/** How a value has changed since the start of the timeframe. */
export const InsightBlock = ({ title, unit, insights, category, graphTimeframe }: Props) => {
  // The hook runs on every render, also when the block turns out to be locked and the captions go
  // unused, because hooks must not be called conditionally.
  const { start: startCaption, end: endCaption } = getHelperText(graphTimeframe, textLanguage(useIntl()))
  const unitText = `(${useMessageText(unit)})`
  // Compared by length below: with a top pressure that is open and a bottom one that is locked, 1
  // < 2 holds and the block shows the locked text. If the two are locked for different reasons,
  // `some` lets the missing baseline win.
  const unlocked = insights.filter(insight => !insight.isLocked)
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Body style={styles.title} message={title} />
        <HelperText style={styles.small}>{unitText}</HelperText>
      </View>
      {unlocked.length < insights.length ? (
        <LockedText
          category={category}
          isMissingBaseline={insights.some(insight => insight.isLocked && insight.isMissingBaseline)}
        />
      ) : (
        <View style={styles.stats}>
          <TrendValue caption={startCaption} values={unlocked.map(({ start }) => start)} />
          <TrendValue caption={endCaption} values={unlocked.map(({ end }) => end)} />
          <InterposeView style={styles.changes} with={<View style={[styles.rule, styles.changeRule]} />}>
            {unlocked.map((insight, index) => (
              <Change key={index} {...insight} />
            ))}
          </InterposeView>
        </View>
      )}
    </View>
  )
}
