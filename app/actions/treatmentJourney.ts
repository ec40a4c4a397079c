import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { markJourneyProgress } from '@zelto/experiences/journey/markJourneyProgress'
import { type TreatmentJourneyStage } from '@zelto/experiences/journey/TreatmentJourneyStage'
import { captureException } from '@zelto/platform/crashReporter'
import { openModalIds } from '@zelto/platform/navigation'
import { graphqlClient } from '../api/graphqlClient'
import { loadJourneyStages } from '../api/loadJourneyStages'
import { navigateToTreatmentJourney } from '../navigation/modals'
import { BEHAVIORAL_ROVIVI_SCREENER_ID, TREATMENT_JOURNEY_MODAL_ID } from '../navigation/screenIds'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../storage/deviceStorage'
import { type AsyncAction } from '../store/actions'
import {
  setAssignedActions,
  setTreatmentJourney,
  treatmentJourneyCongratulations,
  treatmentJourneyError,
} from '../store/creators/treatmentJourney'
import { selectUrlEnvironment } from '../store/slices/config'
import { selectTreatmentJourney } from '../store/slices/treatmentJourney'
import { selectPreferredLanguage } from '../store/slices/user'
import { UrlEnvironment } from '../store/urlEnvironments'
import { sessionCheck } from './sessionCheck'

const FRESH_MS = 3.5 * 24 * 60 * 60_000
/** Of the form in which the stages are kept. */
const VERSION = '1'

const { treatmentJourneyStages, treatmentJourneyConstant } = DeviceStorageRecord

interface TreatmentJourneyCacheRecord {
  lastFetched: number
  language: string
  /** Without anybody's progress. */
  stages: TreatmentJourneyStage[]
}

/** The texts are in the language of whoever has loaded them, and the next person on the phone may read another one. */
const readKeptStages = async (language: string): Promise<TreatmentJourneyStage[] | undefined> => {
  try {
    const record = await getDeviceStorageItem(treatmentJourneyStages)
    if (!record || (await getDeviceStorageItem(treatmentJourneyConstant)) !== VERSION) return undefined
    const kept: TreatmentJourneyCacheRecord = JSON.parse(record)
    const isFresh = Date.now() - kept.lastFetched < FRESH_MS && kept.language === language
    return isFresh && Array.isArray(kept.stages) ? kept.stages : undefined
  } catch {
    // What can't be read is loaded again.
    return undefined
  }
}

const keepStages = async (stages: TreatmentJourneyStage[], language: string) => {
  try {
    const record: TreatmentJourneyCacheRecord = { lastFetched: Date.now(), language, stages }
    await setDeviceStorageItem(treatmentJourneyStages, JSON.stringify(record))
    await setDeviceStorageItem(treatmentJourneyConstant, VERSION)
  } catch {
    // They are loaded again the next time.
  }
}

const loadStages = async (slug: string, language: string) => {
  const stages = await loadJourneyStages(slug)
  await keepStages(stages, language)
  return stages
}

const fetchJourneyStages = async (slug: string, language: string, isSameSession: () => boolean) => {
  const kept = await readKeptStages(language)
  if (kept) return kept
  try {
    return await loadStages(slug, language)
  } catch (error) {
    if (!isSameSession()) throw error
    // The answers that the client has kept may be the reason.
    await graphqlClient.cache.reset()
    void graphqlClient.refetchObservableQueries().catch(() => {})
    return loadStages(slug, language)
  }
}

/** Loads the journey and marks how far the patient has come, by these actions or else by those of the last call. */
export const updateTreatmentJourney =
  (entries?: ActionListEntry[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    dispatch(treatmentJourneyError(false))
    if (entries) dispatch(setAssignedActions(entries))
    const isProduction = selectUrlEnvironment(getState()) === UrlEnvironment.PRODUCTION
    try {
      const stages = await fetchJourneyStages(
        isProduction ? 'treatment-journey' : 'default-journey-set',
        selectPreferredLanguage(getState()),
        isSameSession,
      )
      if (!isSameSession()) return
      dispatch(setTreatmentJourney(markJourneyProgress(stages, getState().treatmentJourney.assignedActions)))
    } catch (error) {
      if (!isSameSession()) return
      captureException(new Error('Treatment Journey Fetch failed', { cause: error }))
      dispatch(treatmentJourneyError(true))
    }
    dispatch(treatmentJourneyCongratulations(false))
  }

/**
 * Opens the journey, which congratulates, if the action that was just completed is the last one of a stage. On a slow
 * line that may be long after the press, so it covers nothing that was opened since: a form, or advice on a reading.
 */
export const ifFinalActionInStageCongratulate =
  (id: string): AsyncAction<void> =>
  (dispatch, getState) => {
    const isFinal = selectTreatmentJourney(getState()).some(
      ({ series }) => series.at(-1)?.actions.at(-1)?.id === id,
    )
    // A questionnaire that completes an action is about to close by itself.
    const modals = openModalIds().filter(modal => modal !== BEHAVIORAL_ROVIVI_SCREENER_ID)
    if (!isFinal || modals.some(modal => modal !== TREATMENT_JOURNEY_MODAL_ID)) return
    dispatch(treatmentJourneyCongratulations(true))
    // Opened by hand a moment before, it congratulates as well.
    if (!modals.length) void navigateToTreatmentJourney()
  }
