import type { Edition } from './Edition'
import { grams, type Recipe } from './Recipe'

/** The recipes of the programme. */
export const makeRecipes = ({ say }: Edition): Recipe[] => {
  const bowl = { label: say('bowl', 'tazón'), labelPlural: say('bowls', 'tazones') }
  return [
    {
      slug: 'salmon-salad',
      title: say('Salmon salad with eggs', 'Ensalada de salmón con huevo'),
      preview: say('A filling lunch without any cooking.', 'Un almuerzo que llena y no necesita cocción.'),
      picture: 'lunch',
      prepTime: 10,
      totalTime: 15,
      servings: 2,
      servingSize: { amount: 1, unit: bowl },
      carbohydrates: 6,
      fiber: 3,
      protein: 31,
      fat: 24,
      calories: 370,
      ingredients: [
        { ingredient: say('canned salmon', 'salmón en lata'), quantity: grams(180) },
        { ingredient: say('boiled eggs', 'huevos cocidos'), quantity: { amount: 2 } },
      ],
      instructions: [
        say('Tear the lettuce and put it into two bowls.', 'Trocee la lechuga y repártala en dos tazones.'),
      ],
    },
  ]
}
