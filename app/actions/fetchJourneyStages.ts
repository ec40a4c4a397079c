import { type TreatmentJourneyStage } from '@zelto/experiences/journey/TreatmentJourneyStage'
import { graphqlClient } from '../api/graphqlClient'
import { loadJourneyStages } from '../api/loadJourneyStages'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../storage/deviceStorage'

/** How long the stages are cached on the device: three and a half days. */
const FRESH_MS = 3.5 * 24 * 60 * 60_000

const STAGES_KEY = DeviceStorageRecord.treatmentJourneyStages
const VERSION_KEY = DeviceStorageRecord.treatmentJourneyConstant
/** To be raised when `TreatmentJourneyCacheRecord` changes, so that the app ignores older caches. */
const VERSION = '1'

interface TreatmentJourneyCacheRecord {
  lastFetched: number
  /** The texts are in this language. The next person on the phone may read another one. */
  language: string
  /** These are the same for all patients, without anybody's progress. */
  stages: TreatmentJourneyStage[]
}

const readCache = async (language: string): Promise<TreatmentJourneyStage[] | undefined> => {
  try {
    const json = await getDeviceStorageItem(STAGES_KEY)
    if (!json || (await getDeviceStorageItem(VERSION_KEY)) !== VERSION) return undefined
    const cached: TreatmentJourneyCacheRecord = JSON.parse(json)
    const isFresh = Date.now() - cached.lastFetched < FRESH_MS && cached.language === language
    return isFresh && Array.isArray(cached.stages) ? cached.stages : undefined
  } catch {
    // An unreadable cache is the same as none.
    return undefined
  }
}

const writeCache = async (stages: TreatmentJourneyStage[], language: string) => {
  try {
    const cached: TreatmentJourneyCacheRecord = { lastFetched: Date.now(), language, stages }
    await setDeviceStorageItem(STAGES_KEY, JSON.stringify(cached))
    await setDeviceStorageItem(VERSION_KEY, VERSION)
  } catch {
    // Without a cache, the stages are only loaded again the next time.
  }
}

const loadAndCache = async (slug: string, language: string) => {
  const stages = await loadJourneyStages(slug)
  await writeCache(stages, language)
  return stages
}

interface Options {
  /** The name of the journey at the content service. The cache ignores it, since only testers can switch to another one. */
  slug: string
  language: string
  /** From `sessionCheck`. */
  isSameSession: () => boolean
}

/**
 * Returns the stages of the treatment journey, from the cache if it is fresh. A failed load is tried once more. Rejects if that
 * fails, too, and sends nothing once the session has ended.
 */
export const fetchJourneyStages = async ({ slug, language, isSameSession }: Options) => {
  const cachedStages = await readCache(language)
  if (cachedStages) return cachedStages
  // The request would go out with the token of whoever has logged in since.
  if (!isSameSession()) throw new Error('The session has ended')
  try {
    return await loadAndCache(slug, language)
  } catch (error) {
    if (!isSameSession()) throw error
    // The load may have failed because of a broken record in the cache of the GraphQL client. Other screens can do without that
    // cache: each load of the actions on Today empties it, too.
    await graphqlClient.cache.reset()
    void graphqlClient.refetchObservableQueries().catch(() => {})
    return loadAndCache(slug, language)
  }
}
