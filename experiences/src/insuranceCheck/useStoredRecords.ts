import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { afterResponses } from './afterResponses'
import { type CheckOptions } from './CheckProps'
import { type CheckStore } from './checkState'
import { loadCoverages, loadResponses, loadUser } from './loaders'

interface Options extends CheckStore {
  /** Another value loads everything again. */
  loadKey: unknown
}

/**
 * Loads the applicant and their insurance into the state, and then the insurer's responses, which decide the first screen.
 * If a later load brings a new response, `afterResponses` says which screens it can replace.
 */
export const useStoredRecords = (props: CheckOptions, { state, setState, loadKey }: Options) => {
  // Among the properties are the `Rules` for responses, which a website can change during a load.
  const latestProps = useLatest(props)
  const latestLoadKey = useLatest(loadKey)

  const load = async () => {
    const { client, hardcodedEligResponses } = props

    const setStateIfCurrent: CheckStore['setState'] = change => {
      // A load with another key may have started since. Its records are the right ones.
      if (latestLoadKey.current === loadKey) setState(change)
    }

    const [user, coverages] = await Promise.all([
      loadUser(client).catch(failure => {
        // The state may already contain the applicant, from the website or an earlier load. That is enough to go on.
        if (!state.user) throw failure
      }),
      loadCoverages(client),
    ])
    setStateIfCurrent(before => ({
      ...before,
      user: user ?? before.user,
      coverage: findCurrentCoverage(coverages) ?? {},
    }))

    // Responses that the website has already loaded show the first screen without a wait. Later they are out of date.
    if (hardcodedEligResponses)
      setStateIfCurrent(before =>
        before.stage === 'loading'
          ? afterResponses(before, hardcodedEligResponses, latestProps.current)
          : before,
      )
    const responses = await loadResponses(client)
    setStateIfCurrent(before => afterResponses(before, responses, latestProps.current))
  }

  const { hasFailed, tryAgain } = useLoad(load, loadKey)
  return { hasFailed, tryAgain }
}
