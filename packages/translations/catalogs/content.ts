/*
 * Supplies the wording for browsing guides and recipes, reading a recipe's times, ingredients and
 * nutrition facts, and keeping items as bookmarks. The bookmark texts follow an item from the
 * button, through the confirmation that it was saved, to the list and its empty state.
 */
import { catalog } from '../catalog'

/**
 * Spanish splits what English calls "bookmark": the action is "Guardar" and its done state
 * "Guardado", while the place is "Favoritos", so a new text should follow the same split.
 * `servingCount` is how many portions a recipe yields and `servingSize` is how big one portion is.
 * `recipeInstructions` is "Preparación" in Spanish, which suits cooking steps but not instructions
 * in general.
 */
export const content = catalog({
  contentFetchErrorMessage: [
    'Could not load content. Please try again.',
    'No se pudo cargar el contenido. Inténtelo de nuevo.',
  ],
  contentRecommendationForYouName: ['For You', 'Para usted'],
  contentRecommendationForYouDescription: [
    'Guides recommended just for you.',
    'Guías recomendadas especialmente para usted.',
  ],
  explorePageSeeAll: ['See all', 'Ver todo'],
  explore: ['Explore', ''],
  discoverNotLoaded: ['An unexpected error occurred. Please try again later.', ''],

  serving: ['Serving', ''],
  carbs: ['Carbs', ''],
  protein: ['Protein', ''],
  prepTime: ['Prep time', 'Tiempo de preparación'],
  totalTime: ['Total time', 'Tiempo total'],
  servingCount: ['Yield', 'Rinde'],
  nutritionFacts: ['Nutrition Info Per Serving', 'Información nutricional por porción'],
  servingSize: ['Serving size', 'Tamaño de la porción'],
  calorieCount: ['Calories', 'Calorías'],
  carbohydrates: ['Carbohydrates', 'Carbohidratos'],
  totalCarbohydrates: ['Total carbohydrates', 'Carbohidratos totales'],
  fiber: ['Fiber', 'Fibra'],
  sugarAdded: ['Added sugar', 'Azúcar añadida'],
  sugarAlcohol: ['Sugar alcohol', 'Alcohol de azúcar'],
  fat: ['Fat', 'Grasa'],
  ingredients: ['Ingredients', 'Ingredientes'],
  recipeInstructions: ['Instructions', 'Preparación'],
  recipeServings: ['{count} servings', ''],
  recipeSource: ['See instructions on {host}', ''],
  doesThisLookAccurate: ['Does this look accurate?', '¿Le parece correcto?'],
  sendFeedback: ['Send feedback', 'Enviar comentarios'],

  playVideo: ['Play video', 'Reproducir el video'],

  bookmark: ['Bookmark', 'Guardar'],
  bookmarked: ['Bookmarked', 'Guardado'],
  savedToBookmarks: ['Saved to Bookmarks', 'Guardado en Favoritos'],
  viewBookmarks: ['View Bookmarks', 'Ver Favoritos'],
  viewBookmarksInDiscover: ['View Bookmarks in Discover Tab', 'Ver Favoritos en la pestaña Descubrir'],
  bookmarksNavBarItem: ['Bookmarks', 'Favoritos'],
  noBookmarks: ['No Bookmarks', 'No hay favoritos'],
  bookmarksWillBeHere: [
    'Items you bookmark will be listed here.',
    'Lo que guarde en Favoritos aparecerá aquí.',
  ],
})
