import { messages } from '@zelto/translations/messages'
import { type RecipeContent } from '@zelto/wire/content'
import { StyleSheet } from 'react-native'
import { HelperText } from '../../text/textFamily'
import { SectionHeading } from '../SectionHeading'
import { InfoRow } from './InfoRow'

const styles = StyleSheet.create({ notes: { marginTop: 10 } })

/** What one serving has. */
export const NutritionFacts = ({
  recipe: { nutritionFacts, nutritionNotes, servingDescription },
}: {
  recipe: RecipeContent
}) => {
  const { servingSize, carbohydrates, fiber, sugarAdded, sugarAlcohol, protein, fat, calorieCount } =
    nutritionFacts
  const hasServing = !!servingSize?.amount || (!!servingDescription && servingSize?.amount !== 0)
  return (
    <>
      <SectionHeading message={messages.nutritionFacts} />
      {hasServing && (
        <InfoRow
          first
          label={messages.servingSize}
          quantity={servingSize}
          servingDescription={servingDescription}
        />
      )}
      <InfoRow showZeros label={messages.carbohydrates} quantity={carbohydrates} />
      {!!fiber?.amount && <InfoRow indent label={messages.fiber} quantity={fiber} />}
      {!!sugarAdded?.amount && <InfoRow indent label={messages.sugarAdded} quantity={sugarAdded} />}
      {!!sugarAlcohol?.amount && <InfoRow indent label={messages.sugarAlcohol} quantity={sugarAlcohol} />}
      <InfoRow showZeros label={messages.protein} quantity={protein} />
      <InfoRow showZeros label={messages.fat} quantity={fat} />
      <InfoRow
        showZeros
        first={!hasServing}
        label={messages.calorieCount}
        quantity={{ amount: calorieCount }}
      />
      {!!nutritionNotes && <HelperText style={styles.notes}>{nutritionNotes}</HelperText>}
    </>
  )
}
