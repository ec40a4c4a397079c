import { messages } from '@zelto/translations/messages'
import { type RecipeContent } from '@zelto/wire/content'
import { SectionHeading } from '../SectionHeading'
import { InfoRow } from './InfoRow'

/** The ingredients of a recipe. Recipes of the nutrition-data service have lines such as "2 eggs" instead of separate quantities. */
export const Ingredients = ({ recipe: { ingredients, ingredientLines } }: { recipe: RecipeContent }) => (
  <>
    <SectionHeading message={messages.ingredients} />
    {ingredients
      ? ingredients.map(({ ingredient, notes, quantity }, index) => (
          <InfoRow
            key={index}
            first={index === 0}
            label={ingredient ?? ''}
            notes={notes}
            // An amount of 0 is shown only beside notes that explain it, such as "to taste".
            quantity={quantity?.amount || notes ? quantity : undefined}
            showZeros
          />
        ))
      : ingredientLines?.map((line, index) => <InfoRow key={index} first={index === 0} label={line} />)}
  </>
)
