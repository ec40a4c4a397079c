import { type RestClient } from '@zelto/components/context/clients'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import {
  type Coverage,
  type EligibilityResponse,
  type SfDeployment,
  type SfDeploymentPayor,
} from '@zelto/wire/insurance'
import { useEffect, useEffectEvent, useState } from 'react'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { type CheckProps, type NewerProps } from './CheckProps'
import {
  fetchCoverages,
  fetchDeploymentPayors,
  fetchDeployments,
  fetchEligibilityResponses,
  fetchUser,
  inOrder,
  type Loader,
} from './loaders'
import { type Version } from './versions'

/** Whether there was an answer. */
const receives = async <Answer>(
  loader: Loader<Answer>,
  client: RestClient,
  receive: (answer: Answer) => void,
) => {
  let hasCome = false
  await loader(client, answer => {
    hasCome = true
    receive(answer)
  })
  return hasCome
}

/** What the check knows from the back end. Whatever was loaded stays when a later load fails. */
export const useRecords = (
  { client, hardcodedUser, hardcodedEligResponses }: CheckProps & NewerProps,
  { followsClient }: Version,
) => {
  const [loadedUser, setLoadedUser] = useState(hardcodedUser)
  /** What the second form has stored since. */
  const [enteredUser, holdUser] = useState<ApplicantUser>()
  const [coverages, setCoverages] = useState<Coverage[]>()
  /** The current one. It also changes with each save. */
  const [coverage, hold] = useState<Coverage>({})
  const [answers, setAnswers] = useState<EligibilityResponse[] | undefined>(hardcodedEligResponses)
  const [deployments, setDeployments] = useState<SfDeployment[]>()
  const [payors, setPayors] = useState<SfDeploymentPayor[]>()
  const [arePayorsAwaited, setPayorsAwaited] = useState(true)
  const [loadAnswers] = useState(() => inOrder(fetchEligibilityResponses))
  const [hasFailed, setFailed] = useState(false)
  const [tries, setTries] = useState(0)
  const subject = followsClient && client

  const noteFailure = (haveCome: boolean[]) => {
    if (haveCome.includes(false)) setFailed(true)
  }
  const load = useEffectEvent(() =>
    Promise.all([
      receives(fetchUser, client, user => {
        setLoadedUser(user)
        holdUser(undefined)
      }),
      receives(fetchCoverages, client, list => {
        setCoverages(list)
        hold(findCurrentCoverage(list) ?? {})
      }),
    ]),
  )
  const loadPayors = useEffectEvent(() =>
    Promise.all([fetchDeployments(client, setDeployments), fetchDeploymentPayors(client, setPayors)]),
  )
  useEffect(() => {
    void load().then(noteFailure)
    void loadPayors().then(() => setPayorsAwaited(false))
  }, [subject, tries])

  const loadFirstAnswers = useEffectEvent(() => receives(loadAnswers, client, setAnswers))
  useEffect(() => {
    if (loadedUser && coverages) void loadFirstAnswers().then(hasCome => noteFailure([hasCome]))
  }, [loadedUser, coverages, subject])

  return {
    user: loadedUser && { ...loadedUser, ...enteredUser },
    holdUser,
    coverage,
    hold,
    /** Only once all that they are compared with is there. */
    answers: loadedUser && coverages && answers,
    setAnswers,
    loadAnswers,
    deployments,
    payors,
    /** Whether it is still open which insurers can be offered. */
    arePayorsAwaited,
    hasFailed,
    tryAgain: () => {
      setFailed(false)
      setTries(tries + 1)
    },
  }
}
