/*
 * Passes the texts around searching to catalog as one flat object and exports the result: prompts,
 * recent and popular searches, the number of results, and what to offer when the answer is not
 * found. Each value is a pair with English first and Spanish second, so the order inside a pair
 * decides which language a text belongs to. Only searchResultsFound needs a value filled in,
 * {count}.
 */
import { catalog } from '../catalog'

/**
 * searchResultsFound is an ICU plural: the count picks the branch and # prints it. In English 1
 * gives "1 result", while 0 and 12 both fall to other and give "0 results" and "12 results". The
 * other branch has to stay in both languages, because ICU requires it. The <b> tags in
 * assistantTooltip mark up the examples, so each needs its closing tag.
 */
export const search = catalog({
  searchZelto: ['Search Zelto', 'Buscar en Zelto'],
  searchAllCategories: ['Search all categories', 'Buscar en todas las categorías'],
  searchArticlesAndRecipes: ['Search articles and recipes', 'Buscar artículos y recetas'],
  searchCommunityPosts: ['Search community posts', 'Buscar publicaciones de la comunidad'],
  clearSearch: ['Clear search', 'Borrar la búsqueda'],
  recentSearches: ['Recent searches', 'Búsquedas recientes'],
  popularSearches: ['Popular searches', 'Búsquedas populares'],
  tryPopularSearches: ['Try these popular searches', 'Pruebe estas búsquedas populares'],
  mealPlan: ['Meal plan', 'Plan de comidas'],
  snacks: ['Snacks', 'Bocadillos'],
  vegetables: ['Vegetables', 'Verduras'],
  breakfast: ['Breakfast', 'Desayuno'],

  noSearchResults: ['No Results', 'Sin resultados'],
  searchResultsFound: [
    '{count, plural, one {# result} other {# results}}',
    '{count, plural, one {# resultado} other {# resultados}}',
  ],
  trySearchingSomethingElse: ['Try searching for something else.', 'Intente buscar otra cosa.'],
  tryAgainOrSearchSomethingElseSorry: [
    'Try again in a bit or search for something else. Sorry about that.',
    'Inténtelo de nuevo en un momento o busque otra cosa. Disculpe las molestias.',
  ],
  notGettingAnswerYouNeed: ['Not getting the answer you need?', '¿No encuentra la respuesta que necesita?'],
  messageCareTeam: ['Message care team', 'Escribir al equipo de atención'],
  submitSupportRequest: ['Submit support request', 'Enviar una solicitud de soporte'],
  notHelpful: ['Not helpful?', '¿No le sirvió?'],
  submitted: ['Submitted', 'Enviado'],
  zaGiveFeedback: ['Give Feedback', 'Dar mi opinión'],
  assistantTooltip: ['You can search for anything, like <b>salad recipes</b> or <b>ketones</b>', ''],
  tryItOut: ['Try it out', ''],

  search: ['Search', 'Buscar'],
  showOptions: ['Show options', 'Mostrar las opciones'],
  'components.comboBox.emptyResultsMessage': ['No results', 'Sin resultados'],
  'genericFilterBar.select': ['Select All', 'Seleccionar todo'],
  'genericFilterBar.deselect': ['Deselect All', 'Deseleccionar todo'],
})
