/*
 * Builds the band from up to four parts: two times, the servings and a button to the source.
 * `PreparationBand` first works out which of them have something to show, and renders nothing if
 * none has. In a wide window the facts and the button stand in one row, otherwise below each
 * other. Both bring their own space below, which is why the band itself has padding at the top and
 * the sides only.
 */
import { followLink } from '@zelto/platform/links/followLink'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { amountText } from '@zelto/utils/amounts'
import { hostFromUrl } from '@zelto/utils/urls'
import { type Quantity, type RecipeContent } from '@zelto/wire/content'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { Button } from '../../buttons/Button'
import { useTheme } from '../../styled'
import { Body } from '../../text/textFamily'
import { useMessageText } from '../../text/useMessageText'
import { formatQuantity } from './formatQuantity'

/**
 * Facts that don't fit beside each other wrap onto further lines, and `source` may shrink, so that
 * a long host name leaves room for them.
 */
const styles = StyleSheet.create({
  wide: { flexDirection: 'row', alignItems: 'center' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
  fact: { maxWidth: '100%', alignItems: 'center' },
  heading: { textAlign: 'center', textTransform: 'uppercase' },
  source: { flexShrink: 1 },
})

const Fact = ({ heading, value }: { heading: MessageDescriptor; value: string }) => {
  const theme = useTheme()
  const headingStyle = {
    fontSize: theme.recipePrepInfoHeadingFontSize,
    fontWeight: theme.recipePrepInfoHeadingFontWeight,
  } as TextStyle
  const valueStyle = {
    fontSize: theme.recipeStandardBodyTextFontSize,
    fontWeight: theme.recipeStandardBodyTextFontWeight,
  } as TextStyle
  return (
    <View style={styles.fact}>
      <Body message={heading} style={[styles.heading, headingStyle]} />
      <Body style={valueStyle}>{value}</Body>
    </View>
  )
}

/**
 * A missing time and one of 0 both give `false`, so no heading stands above an empty value.
 * Without options `formatQuantity` writes no fractions: 1.5 stays "1.5".
 */
const TimeFact = ({ heading, time }: { heading: MessageDescriptor; time?: Quantity }) =>
  !!time?.amount && <Fact heading={heading} value={formatQuantity(time)} />

/**
 * A component of its own because its label needs a hook, which `PreparationBand` couldn't call
 * only when there is a host.
 */
const SourceButton = ({ url, host }: { url: string; host: string }) => {
  const label = useMessageText({ message: messages.recipeSource, values: { host } })
  return <Button width="wide" intent="secondary" labelMessage={label} onPress={() => followLink(url)} />
}

interface Props {
  recipe: RecipeContent
  /** Puts the parts below each other. */
  isNarrow: boolean
}

/** A coloured band that shows how long a recipe takes and how many servings it gives, with a link to the page it comes from. */
export const PreparationBand = ({ recipe, isNarrow }: Props) => {
  const { prepTime, totalTime, nutritionFacts, url } = recipe
  // The same space is above and below the band, inside its edges, and between its parts.
  const { recipeInfoSectionSpace: space, recipePrepInfoBackgroundColor: backgroundColor } = useTheme()
  // `undefined` if the recipe has no valid address. There is no button for its source then.
  const host = hostFromUrl(url)
  const servingCount = amountText(nutritionFacts.servingCount)
  // Called even if there is no serving count, since hooks must run in the same order on every
  // render and so have to stand above the early return. The text is then not used.
  const servings = useMessageText({ message: messages.recipeServings, values: { count: servingCount } })
  // These are the conditions under which the facts below appear, so a new fact has to be added
  // here too. With times of 0, no servings and no host, the band would otherwise be an empty
  // coloured strip.
  const hasFacts = !!prepTime?.amount || !!totalTime?.amount || !!servingCount
  if (!hasFacts && !host) return null
  return (
    <View
      style={[
        { backgroundColor, marginVertical: space, paddingTop: space, paddingHorizontal: space },
        !isNarrow && [styles.wide, { columnGap: space, justifyContent: host ? 'space-between' : 'center' }],
      ]}
    >
      <View style={[styles.facts, { gap: space, marginBottom: space }]}>
        <TimeFact heading={messages.prepTime} time={prepTime} />
        <TimeFact heading={messages.totalTime} time={totalTime} />
        {!!servingCount && <Fact heading={messages.servingCount} value={servings} />}
      </View>
      {!!url && !!host && (
        <View style={[styles.source, { marginBottom: space }]}>
          <SourceButton url={url} host={host} />
        </View>
      )}
    </View>
  )
}
