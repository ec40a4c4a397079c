import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { afterResponses } from './afterResponses'
import { type CheckProps, type NewerProps } from './CheckProps'
import { type Check } from './checkState'
import { loadCoverages, loadResponses, loadUser } from './loaders'

/**
 * Loads what the check begins with: the applicant and their insurance, and then what the insurer has said to it. Whenever
 * `loadKey` is another value, all is loaded again.
 */
export const useRecords = (props: CheckProps & NewerProps, check: Check, loadKey: unknown) => {
  const latestProps = useLatest(props)
  const latestKey = useLatest(loadKey)

  const load = async () => {
    const { client, hardcodedEligResponses } = props
    const change: Check['change'] = next => {
      const isNewestLoad = latestKey.current === loadKey
      if (isNewestLoad) check.change(next)
    }
    const judge = (responses: EligibilityResponse[]) =>
      change(before => afterResponses(before, responses, latestProps.current))

    const [user, coverages] = await Promise.all([
      loadUser(client).catch(failure => {
        // Without an answer, the person counts whom the website or an earlier load has named.
        if (!check.state.user) throw failure
      }),
      loadCoverages(client),
    ])
    change(before => ({
      ...before,
      user: user ?? before.user,
      coverage: findCurrentCoverage(coverages) ?? {},
    }))

    // Some websites already know responses. With these the check begins without a wait for the same ones. At a later load there
    // may be newer ones.
    const isBeginning = check.state.stage === 'loading'
    if (isBeginning && hardcodedEligResponses) judge(hardcodedEligResponses)
    judge(await loadResponses(client))
  }
  const { hasFailed, tryAgain } = useLoad(load, loadKey)
  return { hasFailed, tryAgain }
}
