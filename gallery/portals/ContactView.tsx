import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Callout } from '@zelto/components/notices/Callout'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { Spinner } from '@zelto/components/progress/Spinner'
import { ContactEdit } from '@zelto/experiences/contactEdit/ContactEdit'
import { FormNotLoaded } from '@zelto/experiences/dynamicForm/FormNotLoaded'
import { findUsers } from '@zelto/experiences/patientLookup/findUsers'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type SyntheticEvent, useEffect, useRef, useState } from 'react'

/** How the website refuses an email address that somebody else logs in with. */
const TAKEN = 422

interface Props {
  client: RestClient
  gqlClient: GraphQLClient
  zeltoId: string
}

const Contact = ({ client, gqlClient, zeltoId }: Props) => {
  /** Whether "The contact was saved." is shown. Once it has gone, it keeps its place, or "Save" would move as it is pressed. */
  const [savedNotice, setSavedNotice] = useState<'none' | 'shown' | 'gone'>('none')
  const [problem, setProblem] = useState('')
  const status = useRef<HTMLDivElement>(null)
  const savedAt = useRef(0)
  // It is below the button, and may be outside of the window.
  useEffect(() => {
    if (savedNotice === 'shown') status.current?.scrollIntoView({ block: 'nearest' })
  }, [savedNotice])
  const hideSavedNotice = ({ target }: SyntheticEvent) => {
    // The second press of a double one saves nothing, so the notice is still right.
    const isSecondPress =
      Date.now() - savedAt.current < DOUBLE_PRESS_MS && !!(target as Element).closest('button, [role=button]')
    if (savedNotice === 'shown' && !isSecondPress) setSavedNotice('gone')
  }
  const { data, isLoading, tryAgain } = useLoad(async () => {
    const users = await findUsers(client, zeltoId)
    return users.find(({ zelto_id }) => zelto_id === zeltoId) ?? false
  }, zeltoId)
  if (!data) return isLoading ? <Spinner /> : <FormNotLoaded tryAgain={tryAgain} />
  return (
    <div
      style={{ display: 'contents' }}
      onClickCapture={hideSavedNotice}
      onKeyDownCapture={hideSavedNotice}
      // For dictated texts, which come without a key. A listener of the window would render before the field has told React of its
      // new text, and React would put back the old one.
      onInput={hideSavedNotice}
    >
      <ContactEdit
        patient={data}
        onSuccess={(_response, { hasUnsavedText }) => {
          savedAt.current = Date.now()
          if (!hasUnsavedText) setSavedNotice('shown')
          setProblem('')
          // The header may have another name now.
          void gqlClient.refetchQueries({ include: 'active' })
        }}
        onError={failure => {
          setSavedNotice('none')
          setProblem(
            (failure as { status?: number }).status === TAKEN
              ? 'The contact was not saved, because another account has this email address.'
              : 'The contact was not saved. Please try again.',
          )
        }}
      />
      <div ref={status} role="status">
        {savedNotice !== 'none' && (
          // With the key, a new element comes with each save, which screen readers announce.
          <div key={savedNotice} style={{ visibility: savedNotice === 'gone' ? 'hidden' : undefined }}>
            <Callout intent="success" description="The contact was saved." />
          </div>
        )}
      </div>
      {problem && <ErrorNotice description={problem} />}
    </div>
  )
}

/** The contact of a patient, and a notice that says what became of it. */
export const ContactView = withZelto(Contact)
