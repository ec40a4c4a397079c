/*
 * Shows rich text, articles, recipes, foods and bookmark controls with data written out here.
 * Small builders make the text blocks and amounts, from which the larger objects are put together
 * once at load. Components that may ask for bookmarks are wrapped in WithBookmarks, which puts a
 * client with fixed answers into the context, so no request leaves the gallery through it. Saved
 * keeps its own count to show the toast again.
 */
import { BookmarkButton } from '@zelto/components/bookmarks/BookmarkButton'
import { BookmarkToast } from '@zelto/components/bookmarks/BookmarkToast'
import { Button } from '@zelto/components/buttons/Button'
import { Article } from '@zelto/components/content/article/Article'
import { Feedback } from '@zelto/components/content/Feedback'
import { FoodDetails } from '@zelto/components/content/food/FoodDetails'
import { Recipe } from '@zelto/components/content/recipe/Recipe'
import { ArticleCallout } from '@zelto/components/content/richText/ArticleCallout'
import { RichText } from '@zelto/components/content/richText/RichText'
import { calloutSerializers } from '@zelto/components/content/richText/serializers'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { FoodDetailsPage } from '@zelto/experiences/content/FoodDetailsPage'
import { RecipeDetailsPage } from '@zelto/experiences/content/RecipeDetailsPage'
import { messages } from '@zelto/translations/messages'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import {
  type ArticleContent,
  type ContentBlock,
  type RecipeContent,
  type TextBlock,
} from '@zelto/wire/content'
import { type FoodItem, type FoodQuantity, type RecipeItem } from '@zelto/wire/foods'
import { type ReactNode, useReducer } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'
import { pictures } from '../pictures'

const styles = StyleSheet.create({ wide: { width: '100%' }, row: { flexDirection: 'row' } })

/**
 * Makes a paragraph of one span. The second argument is spread last, so it can add a style or list
 * fields, and would also replace the children if it had any.
 */
const block = (text: string, own?: Partial<TextBlock>): TextBlock => ({
  _type: 'block',
  children: [{ _type: 'span', text }],
  ...own,
})

/**
 * These names serve both as the mark and as the visible text, so each word is shown in its own
 * formatting.
 */
const MARKS = ['strong', 'em', 'underline', 'strike-through', 'code']

/**
 * The five marks give two spans each, the word and a comma, so with the three other texts there
 * are 13 spans. 'link' is not a format name like the others: it points to the entry of markDefs
 * with that _key, and the two must stay equal. The const assertions keep 'span' a literal type
 * inside flatMap.
 */
const marked: TextBlock = {
  _type: 'block',
  markDefs: [{ _key: 'link', _type: 'link', href: 'https://www.example.com' }],
  children: [
    { _type: 'span', text: 'A text can be ' },
    ...MARKS.flatMap(mark => [
      { _type: 'span' as const, text: mark, marks: [mark] },
      { _type: 'span' as const, text: ', ' },
    ]),
    { _type: 'span', text: 'a link', marks: ['link'] },
    { _type: 'span', text: ',\nand go on in a new line.' },
  ],
}

/**
 * A list item is an ordinary block with two more fields. Its depth is only the number in level, as
 * no block contains another.
 */
const bullet = (level: number, text: string) => block(text, { listItem: 'bullet', level })
const step = (level: number, text: string) => block(text, { listItem: 'number', level })

const calloutContents: ContentBlock[] = [
  block('A little before noon is enough.'),
  block('This one is purple.', { style: 'purple' }),
  bullet(1, 'Water'),
  bullet(1, 'Broth'),
]

/**
 * The order matters for the lists. The bullets run through levels 1, 2, 3, 2, 1, so 'fresh'
 * belongs to the vegetables only because it follows them, and a block put in between would part
 * them. The steps do the same with 1, 1, 2, 1, where 'Wait for the beep.' stands under 'Measure.'.
 */
const blocks: ContentBlock[] = [
  marked,
  block('The largest heading', { style: 'h1' }),
  block('A smaller one', { style: 'h2' }),
  block('Smaller still', { style: 'h3' }),
  block('The smallest', { style: 'h4' }),
  block('“I never thought that I would like breakfast without bread.”', { style: 'blockquote' }),
  bullet(1, 'Vegetables that grow above the ground, such as cauliflower, spinach and zucchini'),
  bullet(2, 'fresh'),
  bullet(3, 'from the market'),
  bullet(2, 'frozen'),
  bullet(1, 'Eggs'),
  step(1, 'Wash your hands.'),
  step(1, 'Measure.'),
  step(2, 'Wait for the beep.'),
  step(1, 'Write it down.'),
  { _type: 'calloutBlock', color: 'purple', title: 'Good to know', contents: calloutContents },
  { _type: 'image', imageSourceUrl: pictures.good.uri, caption: 'Half of the plate is for vegetables.' },
  {
    _type: 'tableField',
    useColumnHeaders: true,
    useRowHeaders: true,
    table: {
      rows: [
        { cells: ['Food', 'Carbs', 'How much'] },
        { cells: ['Zucchini', '3 g', 'As much as you like, and a little more if you are still hungry'] },
        { cells: ['Onion', '8 g', 'A little'] },
      ],
    },
  },
  { _type: 'video', url: 'https://www.example.com/video.mp4' },
]

const article: ArticleContent = {
  _id: 'a',
  _type: 'article',
  title: 'What to eat when everybody around you eats bread',
  previewText: 'Six ideas for family dinners, parties and long days at work.',
  heroImage: { imageUrl: pictures.good.uri, altText: 'A salad' },
  body: [block('It takes some planning, and it gets easier each time.')],
}

/**
 * Carries both a label and an abbreviation, whereas minutes and the cups below have a label alone,
 * so both forms of a unit appear.
 */
const grams = (amount: number) => ({ amount, unit: { label: 'gram', abbreviation: 'g' } })
const minutes = (amount: number) => ({ amount, unit: { label: 'min' } })

/**
 * Covers the optional parts unevenly on purpose of display: one ingredient has notes and the other
 * none, and the amounts include the fractions 1.5 and 0.5.
 */
const recipe: RecipeContent = {
  _id: 'r',
  _type: 'recipe',
  name: 'Salmon salad with eggs',
  previewText: 'A filling lunch without any cooking.',
  heroImage: { imageUrl: pictures.good.uri },
  prepTime: minutes(10),
  totalTime: minutes(15),
  nutritionFacts: {
    servingSize: { amount: 1.5, unit: { label: 'cup' } },
    servingCount: 2,
    calorieCount: 370,
    carbohydrates: grams(6),
    fiber: grams(3),
    protein: grams(31),
    fat: grams(24),
  },
  nutritionNotes: 'Without the dressing.',
  ingredients: [
    { ingredient: 'canned salmon', quantity: grams(180) },
    {
      ingredient: 'olive oil',
      notes: 'or any other',
      quantity: { amount: 0.5, unit: { label: 'tablespoon' } },
    },
  ],
  instructions: ['Tear the lettuce and put it into two bowls.', 'Add everything else.'],
  url: 'https://www.example.com/salad',
}

/**
 * The id has to match the contentId, foodItemId and itemId that the samples below write out as
 * 'food_yogurt'.
 */
const food: FoodItem = {
  baseFoodData: { id: 'food_yogurt', name: 'Greek yogurt', picture: pictures.good.uri },
  nutritionalInformation: {
    servingSize: { amount: 240, unit: { label: 'cup' } },
    carbohydrate: grams(4),
    protein: grams(9),
    fat: grams(5),
    calories: 97,
  },
  brandData: { brandName: 'Lakeside Dairy' },
}

/**
 * Gives the same object as grams, but typed as FoodQuantity.
 */
const total = (amount: number): FoodQuantity => grams(amount)

/**
 * A RecipeItem has another shape than the RecipeContent above: ingredients are plain lines, and
 * totalTime is the bare number 45 instead of an amount with a unit.
 */
const outsideRecipe: RecipeItem = {
  baseFoodData: { id: 'recipe_pizza', name: 'Pizza with a cauliflower crust', picture: pictures.good.uri },
  nutritionalInformation: {
    carbohydrate: total(36),
    protein: total(72),
    fat: total(84),
    calories: 1200,
    servingSize: total(800),
  },
  recipeData: {
    ingredientLines: ['1 small cauliflower', '2 eggs'],
    totalTime: 45,
    servings: 4,
    url: 'https://www.example.com/pizza',
    servingDescription: '2 slices',
  },
}

/** Keeps a bookmark for as long as its button is shown. */
const gqlClient = {
  // No bookmark is found for any content, so the samples start from the unsaved state.
  query: async () => ({ data: { bookmark: null } }),
  // The variables decide which mutation is answered, as the query text is not looked at. With
  // bookmarkIds [1] the answer lists 1 as deleted; without them it is a new bookmark, whose id is
  // 1 each time. An empty list is truthy and counts as a deletion. The object has just these two
  // methods, hence the cast through unknown.
  mutate: async ({ variables }: { variables: { bookmarkIds?: number[] } }) => ({
    data: variables.bookmarkIds
      ? { deleteBookmarks: { deletedBookmarkIds: variables.bookmarkIds } }
      : { createBookmark: { bookmark: { bookmarkId: 1 } } },
  }),
} as unknown as GraphQLClient

const WithBookmarks = ({ children }: { children: ReactNode }) => (
  <ZeltoContextComponents.Provider value={{ gqlClient }}>
    <View style={styles.wide}>{children}</View>
  </ZeltoContextComponents.Provider>
)

/**
 * Shared by the three kinds of button, which therefore differ in contentType alone.
 */
const bookmarked = { contentId: 'a', title: article.title, description: '' }

const Saved = ({ handleClick }: { handleClick?: () => void }) => {
  // The reducer ignores its action, so save can be given to onPress directly. At 0 there is no
  // toast; the first press gives 1 and mounts it. The next gives 2, and the changed key makes
  // React mount a new toast in place of the old one instead of keeping its state.
  const [saved, save] = useReducer((count: number) => count + 1, 0)
  return (
    <>
      <Button labelMessage={messages.save} onPress={save} />
      {saved > 0 && <BookmarkToast key={saved} handleClick={handleClick} />}
    </>
  )
}

export const content: Page = {
  title: 'Articles, recipes and foods',
  samples: {
    'RichText: every kind of block': () => (
      <View style={styles.wide}>
        <RichText blocks={blocks} isMobile />
      </View>
    ),
    // One word is used as the key, the box colour, the title and the style of the text, so box and
    // text always agree.
    ArticleCallout: () => (
      <View style={styles.wide}>
        {['blue', 'purple', 'green'].map(color => (
          <ArticleCallout
            key={color}
            color={color}
            title={color}
            blocks={[block('A text in this colour.', { style: color })]}
            serializers={calloutSerializers}
          />
        ))}
      </View>
    ),
    'Article: on a phone': () => (
      <WithBookmarks>
        <Article data={article} isMobile contentId="a" bookmarksEnabled />
      </WithBookmarks>
    ),
    'Article: on a website': () => (
      <WithBookmarks>
        <Article data={article} contentId="a" bookmarksEnabled />
      </WithBookmarks>
    ),
    Recipe: () => (
      <WithBookmarks>
        <Recipe data={recipe} contentId="r" bookmarksEnabled />
      </WithBookmarks>
    ),
    // Wrapped in a plain View, so unlike the article and food samples it gets no bookmark client
    // from here.
    RecipeDetailsPage: () => (
      <View style={styles.wide}>
        <RecipeDetailsPage recipeItem={outsideRecipe} />
      </View>
    ),
    FoodDetails: () => (
      <WithBookmarks>
        <FoodDetails data={food} isMobile contentId="food_yogurt" />
      </WithBookmarks>
    ),
    FoodDetailsPage: () => (
      <WithBookmarks>
        <FoodDetailsPage foodItem={food} foodItemId="food_yogurt" />
      </WithBookmarks>
    ),
    Feedback: () => <Feedback itemId="food_yogurt" />,
    'BookmarkButton: for an article, a recipe and a post': () => (
      <WithBookmarks>
        <BookmarkButton contentType="article" {...bookmarked} />
        <BookmarkButton contentType="recipe" {...bookmarked} />
        <View style={styles.row}>
          <BookmarkButton contentType="communityPost" {...bookmarked} />
        </View>
      </WithBookmarks>
    ),
    // The two toasts differ only in whether a handleClick is given; noop is enough to have one.
    BookmarkToast: () => <Saved />,
    'BookmarkToast: with a link to the bookmarks': () => <Saved handleClick={noop} />,
  },
}
