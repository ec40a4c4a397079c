import { RESOURCES_SCREEN_ID } from './screenIds'

/** Words in paths that the website spells in another way than the ids of the app's screens. */
const SPELLINGS = [
  { website: 'my_history', app: 'history' },
  { website: 'care-plan', app: 'care_plan' },
  { website: 'weekly-summary', app: 'weekly_summary' },
  { website: 'request-supplies', app: 'request_supplies' },
  { website: 'my-supply-shipments', app: 'my_supply_shipments' },
]

/** Spells a path of the website as in the ids of the app's screens, such as "/care_plan" for "/care-plan". */
export const toAppSpelling = (path: string) => {
  // The rest of such a path is the name of an old article, such as "your-care-plan".
  if (path.startsWith(`${RESOURCES_SCREEN_ID}/`)) return path
  const spelling = SPELLINGS.find(({ website }) => path.includes(website))
  return spelling ? path.replace(spelling.website, spelling.app) : path
}
