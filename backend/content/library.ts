import type { ContentType } from '@zelto/wire/collections'
import type { ArticleContent, RecipeContent } from '@zelto/wire/content'
import type { PlanDefinitionName } from '@zelto/wire/patientUser'
import type { Language } from '../language'
import type { Article } from './Article'
import { awayFromHome } from './articles/awayFromHome'
import { beforeTreatment } from './articles/beforeTreatment'
import { careTeam } from './articles/careTeam'
import { firstSteps } from './articles/firstSteps'
import { guides } from './articles/guides'
import { meals } from './articles/meals'
import { readings } from './articles/readings'
import { wellbeing } from './articles/wellbeing'
import { type Edition, editionIn, pictureUrl } from './Edition'
import { learnAboutZeltolife } from './longArticles/learnAboutZeltolife'
import { readAFoodLabel } from './longArticles/readAFoodLabel'
import { whatKetonesTellYou } from './longArticles/whatKetonesTellYou'
import { grams, minutes, type Recipe } from './Recipe'
import { makeRecipes } from './recipes'

/** An article or a recipe of the programme in one language, with what lists show of it. */
export interface Piece {
  /** Names the language, too: "five-quick-dinners-es". */
  id: string
  slug: string
  /** With the slug, by these it is found in the language of whoever asks. */
  otherNames: string[]
  language: Language
  type: ContentType
  title: string
  preview: string
  picture?: string
  minutes: number
  plans: PlanDefinitionName[]
  content: ArticleContent | RecipeContent
  recipe?: Recipe
}

const ARTICLES = [
  beforeTreatment,
  firstSteps,
  meals,
  awayFromHome,
  readings,
  wellbeing,
  careTeam,
  guides,
  learnAboutZeltolife,
  whatKetonesTellYou,
  readAFoodLabel,
]

const ALL_PLANS: PlanDefinitionName[] = [
  'reversal',
  'diabetes-management',
  'diabetes-management-non-clinical',
]

const pieceOf = (edition: Edition, { slug, title, preview, picture }: Article | Recipe) => ({
  id: `${slug}-${edition.language}`,
  slug,
  language: edition.language,
  title,
  preview,
  picture: picture && pictureUrl(edition, picture),
})

const articlePiece = (edition: Edition, article: Article): Piece => {
  const piece = pieceOf(edition, article)
  return {
    ...piece,
    otherNames: article.otherNames ?? [],
    type: article.kind ?? 'article',
    minutes: article.minutes,
    plans: article.plans ?? ALL_PLANS,
    content: {
      _id: piece.id,
      _type: 'article',
      title: piece.title,
      previewText: piece.preview,
      heroImage: { imageUrl: piece.picture, altText: '', caption: '' },
      body: article.body,
    },
  }
}

const recipePiece = (edition: Edition, recipe: Recipe): Piece => {
  const piece = pieceOf(edition, recipe)
  return {
    ...piece,
    otherNames: [],
    type: 'recipe',
    minutes: recipe.totalTime,
    plans: ALL_PLANS,
    recipe,
    content: {
      _id: piece.id,
      _type: 'recipe',
      name: piece.title,
      previewText: piece.preview,
      heroImage: { imageUrl: piece.picture, altText: '', caption: '' },
      prepTime: minutes(recipe.prepTime ?? 0),
      totalTime: minutes(recipe.totalTime),
      nutritionFacts: {
        servingSize: recipe.servingSize,
        servingCount: recipe.servings,
        calorieCount: recipe.calories,
        carbohydrates: grams(recipe.carbohydrates),
        fiber: grams(recipe.fiber ?? 0),
        protein: grams(recipe.protein),
        fat: grams(recipe.fat),
      },
      nutritionNotes: recipe.notes,
      ingredients: recipe.ingredients,
      instructions: recipe.instructions,
    },
  }
}

/** Everything that the programme has written in one language. */
export const piecesIn = (edition: Edition): Piece[] => [
  ...ARTICLES.flatMap(make => make(edition)).map(article => articlePiece(edition, article)),
  ...makeRecipes(edition).map(recipe => recipePiece(edition, recipe)),
]

/** The same in both languages. */
export const allPieces = (edition: Edition) =>
  (['en', 'es'] as const).flatMap(language => piecesIn(editionIn(language, edition)))

export const findPiece = (edition: Edition, name: string) =>
  piecesIn(edition).find(({ slug, otherNames }) => slug === name || otherNames.includes(name)) ??
  allPieces(edition).find(({ id }) => id === name)

/** What a search looks at. A word in one language also finds the texts in the other. */
export const textsOf = (piece: Piece, pieces: Piece[]) => [
  piece.title,
  piece.preview,
  ...pieces.filter(({ slug }) => slug === piece.slug).flatMap(({ title, preview }) => [title, preview]),
]
