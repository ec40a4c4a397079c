/*
 * Builds the recipes for one locale, with each text given in English and Spanish. Units and
 * serving sizes that recur are made first, then the list refers to them, and `ingredient` turns
 * its short argument lists into the wire's nested quantities. Several recipes therefore hold the
 * very same `cup`, `spoon` or `bowl` object, and changing one of these in place would change it in
 * each recipe of that list. Another call makes new objects, so two locales don't affect each
 * other.
 */
import type { Quantity, RecipeIngredient, Unit } from '@zelto/wire/content'
import type { Locale } from './Locale'
import { GRAM, grams, type Recipe } from './Recipe'

/** "1 1/2 cups", or a number of pieces. */
const ingredient = (name: string, amount: number, unit?: Unit, notes?: string): RecipeIngredient => ({
  ingredient: name,
  quantity: { amount, unit },
  notes,
})

/** The recipes of the programme. */
export const makeRecipes = ({ say }: Locale): Recipe[] => {
  // Serves as the unit of ingredients and also of a serving, in the chicken recipe. Amounts stay
  // decimal numbers, such as 0.25 or 1.5, and both forms of the word travel with them, so no text
  // here has to settle on singular or plural.
  const cup: Unit = { label: say('cup', 'taza'), labelPlural: say('cups', 'tazas') }
  // Has a short form in place of a plural, and that form fits any amount: 1.5 tbsp of oil as well
  // as 3 tbsp of seeds. The Spanish one ends with a full stop that belongs to the abbreviation.
  const spoon: Unit = { label: say('tablespoon', 'cucharada'), abbreviation: say('tbsp', 'cda.') }
  // Makes a serving size of exactly one piece. It expects words that are already in the right
  // language, so callers use `say` first; "muffin" skips that because both languages share the
  // word. A serving of another amount is written out, like the 1.5 cups of the chicken recipe.
  const one = (label: string, labelPlural: string): Quantity => ({ amount: 1, unit: { label, labelPlural } })
  // The salad and the soup share it. It is a whole quantity with its amount, not a `Unit`, so it
  // can't be passed to `ingredient` as `cup` can.
  const bowl = one(say('bowl', 'tazón'), say('bowls', 'tazones'))
  // One slice is one serving of the bread, so its 12 servings mean a loaf cut into 12 slices, with
  // 165 calories in each.
  const slice = one(say('slice', 'rebanada'), say('slices', 'rebanadas'))
  // Goes with an amount of 0, which stands for "not measured", as for salt and lemon. Those calls
  // pass undefined as the unit only to reach the fourth parameter, the note, which then says how
  // much to take. The lemon peel does the same with a note of its own.
  const toTaste = say('to taste', 'al gusto')
  // Nutrients are for one serving, unlike those in outsideRecipes.ts: the 60 g of butter in the
  // bread alone hold far more than its 13 g of fat. `totalTime` includes `prepTime`: the muffins
  // take 10 minutes plus up to 25 in the oven, which gives 35. Some recipes leave out `prepTime`,
  // `fiber`, `picture` or `notes`, so readers of the list must cope without them. Slugs and titles
  // also matter to contentSearch.test.ts, which expects ids such as "keto-bread-en" for the words
  // "bread ket".
  return [
    {
      slug: 'salmon-salad',
      title: say('Salmon salad with eggs', 'Ensalada de salmón con huevo'),
      preview: say('A filling lunch without any cooking.', 'Un almuerzo que llena y no necesita cocción.'),
      picture: 'lunch',
      prepTime: 10,
      totalTime: 15,
      servings: 2,
      servingSize: bowl,
      carbohydrates: 6,
      fiber: 3,
      protein: 31,
      fat: 24,
      calories: 370,
      ingredients: [
        ingredient(say('canned salmon', 'salmón en lata'), 180, GRAM),
        ingredient(say('boiled eggs', 'huevos cocidos'), 2),
        ingredient(say('lettuce', 'lechuga'), 4, cup, say('torn into pieces', 'troceada')),
        ingredient(say('olive oil', 'aceite de oliva'), 1.5, spoon),
        ingredient(say('salt and lemon', 'sal y limón'), 0, undefined, toTaste),
      ],
      instructions: [
        say('Put the lettuce into two bowls.', 'Reparta la lechuga en dos tazones.'),
        say(
          'Drain the salmon, cut the eggs into quarters, and lay both on the lettuce.',
          'Escurra el salmón, corte los huevos en cuartos y ponga todo sobre la lechuga.',
        ),
        say('Dress with oil, lemon and salt.', 'Aliñe con aceite, limón y sal.'),
      ],
    },
    {
      slug: 'egg-muffins',
      title: say('Egg muffins with spinach', 'Muffins de huevo con espinacas'),
      preview: say('A breakfast for three days.', 'Un desayuno para tres días.'),
      picture: 'muffins',
      prepTime: 10,
      totalTime: 35,
      servings: 6,
      servingSize: one('muffin', 'muffins'),
      carbohydrates: 2,
      fiber: 1,
      protein: 9,
      fat: 8,
      calories: 115,
      notes: say(
        'Without milk it has 1 gram of carbs less.',
        'Sin leche tiene 1 gramo menos de carbohidratos.',
      ),
      ingredients: [
        ingredient(say('eggs', 'huevos'), 6),
        ingredient(say('spinach', 'espinacas'), 1.5, cup),
        ingredient(say('grated cheese', 'queso rallado'), 0.5, cup),
        ingredient(say('milk', 'leche'), 0.25, cup),
      ],
      instructions: [
        say('Heat the oven to 350 °F.', 'Caliente el horno a 350 °F (175 °C).'),
        say(
          'Beat the eggs with the milk, and stir in the rest.',
          'Bata los huevos con la leche e incorpore lo demás.',
        ),
        say(
          'Fill a muffin tin, and bake for 20 to 25 minutes.',
          'Llene un molde para muffins y hornee de 20 a 25 minutos.',
        ),
      ],
    },
    {
      slug: 'keto-bread',
      title: say('Keto bread with seeds', 'Pan keto con semillas'),
      preview: say(
        'Crisp from the toaster, also after three days.',
        'Crujiente en el tostador, aun después de tres días.',
      ),
      picture: 'bread',
      prepTime: 15,
      totalTime: 70,
      servings: 12,
      servingSize: slice,
      carbohydrates: 5,
      fiber: 4,
      protein: 7,
      fat: 13,
      calories: 165,
      ingredients: [
        ingredient(say('almond flour', 'harina de almendra'), 2, cup),
        ingredient(say('ground flaxseed', 'linaza molida'), 0.5, cup),
        ingredient(say('eggs', 'huevos'), 5),
        ingredient(say('butter', 'mantequilla'), 60, GRAM, say('melted', 'derretida')),
        ingredient(say('sunflower seeds', 'semillas de girasol'), 3, spoon),
      ],
      instructions: [
        say('Mix everything but half of the seeds.', 'Mezcle todo menos la mitad de las semillas.'),
        say(
          'Fill a loaf tin, and scatter the other seeds on top.',
          'Llene un molde de pan y ponga encima las demás semillas.',
        ),
        say(
          'Bake for 50 minutes at 350 °F, and let it cool.',
          'Hornee 50 minutos a 350 °F (175 °C) y deje enfriar.',
        ),
      ],
    },
    {
      slug: 'chicken-vegetables',
      title: say('Chicken with vegetables from one pan', 'Pollo con verduras en una sola sartén'),
      preview: say('Dinner with only one thing to wash up.', 'Una cena con una sola cosa que lavar.'),
      picture: 'skillet',
      prepTime: 10,
      totalTime: 25,
      servings: 4,
      servingSize: { amount: 1.5, unit: cup },
      carbohydrates: 9,
      fiber: 4,
      protein: 34,
      fat: 15,
      calories: 310,
      ingredients: [
        ingredient(say('chicken breast', 'pechuga de pollo'), 600, GRAM, say('in strips', 'en tiras')),
        ingredient(say('zucchini', 'calabacines'), 2),
        ingredient(say('red pepper', 'pimiento rojo'), 1),
        ingredient(say('olive oil', 'aceite de oliva'), 2, spoon),
      ],
      instructions: [
        say(
          'Fry the chicken in the oil for six minutes.',
          'Fría el pollo en el aceite durante seis minutos.',
        ),
        say('Add the vegetables, and fry for eight more.', 'Añada las verduras y fría ocho minutos más.'),
      ],
    },
    {
      slug: 'cauliflower-soup',
      title: say('Cauliflower soup', 'Sopa de coliflor'),
      preview: say('Creamy without any potatoes.', 'Cremosa sin nada de papa.'),
      picture: 'soup',
      totalTime: 30,
      servings: 4,
      servingSize: bowl,
      carbohydrates: 8,
      fiber: 3,
      protein: 5,
      fat: 14,
      calories: 175,
      ingredients: [
        ingredient(say('cauliflower', 'coliflor'), 1),
        ingredient(say('broth', 'caldo'), 4, cup),
        ingredient(say('cream', 'crema'), 0.75, cup),
      ],
      instructions: [
        say(
          'Boil the cauliflower in the broth until it is soft.',
          'Cueza la coliflor en el caldo hasta que esté blanda.',
        ),
        say('Blend it with the cream.', 'Licúela con la crema.'),
      ],
    },
    {
      slug: 'berry-cream',
      title: say('Berries with lemon cream', 'Bayas con crema de limón'),
      preview: say(
        'A dessert that is ready before the coffee.',
        'Un postre que está listo antes que el café.',
      ),
      picture: 'berries',
      totalTime: 5,
      servings: 1,
      servingSize: one(say('glass', 'vaso'), say('glasses', 'vasos')),
      carbohydrates: 9,
      fiber: 2,
      protein: 3,
      fat: 18,
      calories: 205,
      ingredients: [
        ingredient(say('mixed berries', 'bayas mixtas'), 0.5, cup),
        ingredient(say('whipped cream', 'crema batida'), 3, spoon),
        ingredient(say('lemon peel', 'cáscara de limón'), 0, undefined, say('a little', 'un poco')),
      ],
      instructions: [say('Put everything into a glass, in layers.', 'Ponga todo en un vaso, por capas.')],
    },
    {
      slug: 'zucchini-chips',
      title: say('Zucchini chips with cheese', 'Chips de calabacín con queso'),
      preview: say(
        'One of our favorite snacks for a film.',
        'Uno de nuestros bocadillos favoritos para una película.',
      ),
      prepTime: 5,
      totalTime: 25,
      servings: 2,
      servingSize: grams(90),
      carbohydrates: 4,
      protein: 11,
      fat: 12,
      calories: 165,
      ingredients: [
        ingredient(say('zucchini', 'calabacín'), 1),
        ingredient(say('grated hard cheese', 'queso duro rallado'), 0.5, cup),
      ],
      instructions: [
        say(
          'Cut the zucchini into thin slices, and lay them on a tray.',
          'Corte el calabacín en rodajas finas y póngalas en una bandeja.',
        ),
        say(
          'Cover them with cheese, and bake for 20 minutes at 400 °F.',
          'Cúbralas con queso y hornee 20 minutos a 400 °F (200 °C).',
        ),
      ],
    },
  ]
}
