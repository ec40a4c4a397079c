import { messages } from '@zelto/translations/messages'
import { type RecipeContent } from '@zelto/wire/content'
import { StyleSheet } from 'react-native'
import { HelperText } from '../../text/textFamily'
import { SectionHeading } from '../SectionHeading'
import { InfoRow } from './InfoRow'

/** The nutrients in one serving of a recipe. The main ones are always listed, the others only if there is some of them. */
export const NutritionFacts = ({ recipe }: { recipe: RecipeContent }) => {
  const { nutritionFacts, nutritionNotes, servingDescription } = recipe
  const { servingSize, carbohydrates, fiber, sugarAdded, sugarAlcohol, protein, fat, calorieCount } =
    nutritionFacts
  // A serving without an amount may have a description, such as "1 bowl". With an amount of 0, it isn't shown in any case.
  const servingAmount = servingSize?.amount
  const hasServingSize = servingAmount !== 0 && (!!servingAmount || !!servingDescription)
  return (
    <>
      <SectionHeading message={messages.nutritionFacts} />
      {hasServingSize && (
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
        // Without a serving size, the line and the space of a first row set the calories apart from the nutrients.
        first={!hasServingSize}
        label={messages.calorieCount}
        quantity={{ amount: calorieCount }}
      />
      {!!nutritionNotes && <HelperText style={styles.notes}>{nutritionNotes}</HelperText>}
    </>
  )
}

const styles = StyleSheet.create({ notes: { marginTop: 10 } })
