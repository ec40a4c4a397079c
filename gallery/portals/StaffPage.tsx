import { GRAPHQL_ENDPOINT } from '@zelto/app/api/endpoints'
import { request } from '@zelto/app/api/request'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { useReturnToTab } from '@zelto/experiences/staffViews/useReturnToTab'
import { designTokens } from '@zelto/tokens/designTokens'
import { responseTimeout, fetchWithTimeout } from '@zelto/utils/fetchWithTimeout'
import { GraphQLProvider } from '@zelto/utils/graphql'
import { createGraphQLClient } from '@zelto/utils/graphqlClient'
import { noop } from '@zelto/utils/noop'
import { type ReactNode, useEffect, useState } from 'react'
import { SAMPLE_PASSWORD } from '../../backend/samplePeople'
import { Login } from './Login'
import { makeStaffClient } from './makeStaffClient'
import { PortalPage } from './PortalPage'
import { StandInStrip } from './StandInStrip'

const LOGIN = '/staff/login'
const ACCOUNT = 'staff'

/** Puts the token for forms where the page's code looks for it. */
const keepToken = async (login: RequestInit) => {
  const { csrf_token } = (await request(LOGIN, login, { timeoutMs: responseTimeout() })) as {
    csrf_token?: string
  }
  if (!csrf_token) throw new Error('The answer has no token')
  Object.assign(globalThis, { zelto: { csrf_token } })
}

const logIn = () =>
  keepToken({
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email: `${ACCOUNT}@example.com`, password: SAMPLE_PASSWORD }),
  })

/** Some queries ask for a patient's id and others don't, and yet it is the same patient. */
const CACHE = { typePolicies: { User: { merge: true }, Patient: { merge: true } } }

const makeClients = (onLoggedOut: () => void) => {
  let loginCount = 0
  const send: typeof fetch = async (input, init) => {
    const loginsBefore = loginCount
    const answer = await fetchWithTimeout(input, init)
    // The refusal of an earlier call may come after a new login, which it says nothing about.
    if (answer.status === 401 && loginCount === loginsBefore) onLoggedOut()
    return answer
  }
  return {
    client: makeStaffClient(send),
    gqlClient: createGraphQLClient(GRAPHQL_ENDPOINT, CACHE, async (input, init) => {
      const answer = await send(input, init)
      const text = await answer.text()
      // The library takes a list for an answer without data.
      if (answer.ok && !text.trimStart().startsWith('{')) throw new Error('The answer is no record')
      return new Response(text, answer)
    }),
    /** To be called after each login. */
    countLogin: () => void loginCount++,
  }
}

interface Props {
  /** The `Choices` of what the page shows. */
  choices?: ReactNode
  children: ReactNode
}

/**
 * A page of the website for staff, whose login is a cookie. When it ends, the login is offered again, and the page is hidden until
 * then: somebody else may be at the computer. What was typed stays.
 */
export const StaffPage = ({ choices, children }: Props) => {
  const [hasOpened, setOpened] = useState(false)
  const [isLoggedIn, setLoggedIn] = useState(false)
  const [{ client, gqlClient, countLogin }] = useState(() => makeClients(() => setLoggedIn(false)))
  const open = () => {
    setOpened(true)
    setLoggedIn(true)
  }
  const logInAgain = async () => {
    await logIn()
    countLogin()
    open()
    // What was refused meanwhile.
    void gqlClient.refetchQueries({ include: 'active' })
  }
  useEffect(() => {
    // After a reload the cookie is still there.
    keepToken({ method: 'GET' }).then(open, noop)
  }, [])
  useReturnToTab(() => {
    // A new login in another tab has brought a new token, without which no insurance card can be added.
    if (isLoggedIn) void keepToken({ method: 'GET' }).catch(noop)
  })
  return (
    <ZeltoContext theme={designTokens.base} client={client} gqlClient={gqlClient}>
      <GraphQLProvider client={gqlClient}>
        <PortalPage strip={hasOpened && <StandInStrip>{choices}</StandInStrip>}>
          {!isLoggedIn && (
            <div className={hasOpened ? 'loginAbove' : undefined} role={hasOpened ? 'alert' : undefined}>
              <Login accounts={[ACCOUNT]} onLogIn={logInAgain} />
            </div>
          )}
          {hasOpened && (
            // What is only invisible keeps its place, so that staff can go on where they were.
            <div style={{ display: 'contents', visibility: isLoggedIn ? undefined : 'hidden' }}>
              {children}
            </div>
          )}
        </PortalPage>
      </GraphQLProvider>
    </ZeltoContext>
  )
}
