/*
 * Puts a login in front of an enrollment flow and gives the flow its session, client and say. A
 * press in Login runs open, which fetches a token, hands it to the client and then loads the user
 * with it. The session and the state of being logged in are kept apart: when the client reports a
 * logout, Login appears above the flow, which stays mounted with what was entered.
 */
import { LOGIN_API_ENDPOINT } from '@zelto/app/api/endpoints'
import { request } from '@zelto/app/api/request'
import { LOCAL_ENROLLMENT_PORTAL_URL, LOCAL_WEBSITE_URL } from '@zelto/app/settings'
import { type RestClient } from '@zelto/components/context/clients'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { responseTimeout } from '@zelto/utils/fetchWithTimeout'
import { isEmpty } from '@zelto/utils/values'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type LoginResponse } from '@zelto/wire/session'
import { type ReactNode, useState } from 'react'
import { SAMPLE_PASSWORD } from '../../backend/samplePeople'
import { Login } from './Login'
import { makeClient } from './makeClient'
import { PortalPage } from './PortalPage'
import { StandInStrip } from './StandInStrip'

const ACCOUNTS = ['applicant', 'reversal', 'diabetes', 'nonclinical', 'spanish']

/**
 * Goes around the portal's client, which has no token yet. A failure passes through open to Login,
 * which shows it.
 */
const logIn = async (account: string): Promise<LoginResponse> => {
  const body = JSON.stringify({ email: `${account}@example.com`, password: SAMPLE_PASSWORD })
  const headers = { 'Content-Type': 'application/json' }
  const login = { method: 'POST', headers, body }
  return (await request(LOCAL_WEBSITE_URL + LOGIN_API_ENDPOINT, login, {
    timeoutMs: responseTimeout(),
  })) as LoginResponse
}

/** `setToken` says who is calling from now on. */
const makePortal = (onLoggedOut: () => void) => {
  let authorization = ''
  return {
    setToken: (token: string) => {
      authorization = token
    },
    client: makeClient({
      base: `${LOCAL_ENROLLMENT_PORTAL_URL}/api/v1`,
      // A function, because an object made here would keep the empty string from before the login.
      headers: () => ({ authorization }),
      onLoggedOut,
    }),
  }
}

interface Session {
  account: string
  zeltoId: string
  user: ApplicantUser
}

interface Props {
  children: (session: Session, client: RestClient, say: (text: string) => void) => ReactNode
  /** Returns the `Choices` of what the page shows. */
  choices?: (say: (text: string) => void) => ReactNode
}

/**
 * A page of the enrollment portal. Nothing is called before somebody has logged in. When the login ends, it is offered
 * again, and the flow stays as it is. `say` tells what the portal would do now.
 */
export const EnrollmentPage = ({ children, choices }: Props) => {
  const [session, setSession] = useState<Session>()
  const [isLoggedIn, setLoggedIn] = useState(false)
  const [said, say] = useState('')
  // The initializer runs once per mounted page. A portal made in each render would start without
  // the token.
  const [{ client, setToken }] = useState(() => makePortal(() => setLoggedIn(false)))
  const open = async (account: string) => {
    const answer = await logIn(account)
    // Has to come before the request for the user, which needs the new token.
    setToken(answer.token)
    // Somebody who logs in again gets a new token but keeps the session object, so the user isn't
    // loaded a second time.
    if (session?.account !== account) {
      const user: ApplicantUser | undefined = await client.get('/users/self')
      // Leaves the session and isLoggedIn as they were, so Login stays and offers another try.
      if (isEmpty(user)) throw new Error('The answer is no person')
      setSession({ account, zeltoId: answer.zelto_id, user: user! })
    }
    setLoggedIn(true)
  }
  // Undefined before the login, and also if no language is marked as preferred.
  const language = session?.user.communication?.find(({ preferred }) => preferred)?.languageCode
  return (
    <ZeltoContext theme={designTokens.base} locale={language} client={client} zeltoId={session?.zeltoId}>
      <PortalPage isTinted strip={<StandInStrip remark={said}>{session && choices?.(say)}</StandInStrip>}>
        {!isLoggedIn && <Login accounts={session ? [session.account] : ACCOUNTS} onLogIn={open} />}
        {session && children(session, client, say)}
      </PortalPage>
    </ZeltoContext>
  )
}
