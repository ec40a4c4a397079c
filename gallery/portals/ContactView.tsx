import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Callout } from '@zelto/components/notices/Callout'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { Spinner } from '@zelto/components/progress/Spinner'
import { ContactEdit } from '@zelto/experiences/contactEdit/ContactEdit'
import { FormNotLoaded } from '@zelto/experiences/dynamicForm/FormNotLoaded'
import { findUsers } from '@zelto/experiences/patientLookup/findUsers'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { useEffect, useRef, useState } from 'react'

/** How the website refuses an email address that somebody else logs in with. */
const TAKEN = 422

interface Props {
  client: RestClient
  gqlClient: GraphQLClient
  zeltoId: string
}

const Contact = ({ client, gqlClient, zeltoId }: Props) => {
  const [isSaved, setSaved] = useState(false)
  const [problem, setProblem] = useState('')
  const status = useRef<HTMLDivElement>(null)
  // It is below the button, and may be outside of the window.
  useEffect(() => {
    if (isSaved) status.current?.scrollIntoView({ block: 'nearest' })
  }, [isSaved])
  const { data, isLoading, tryAgain } = useLoad(async () => {
    const users = await findUsers(client, zeltoId)
    return users.find(({ zelto_id }) => zelto_id === zeltoId) ?? false
  }, zeltoId)
  if (!data) return isLoading ? <Spinner /> : <FormNotLoaded tryAgain={tryAgain} />
  return (
    <>
      <ContactEdit
        patient={data}
        onSuccess={() => {
          setSaved(true)
          setProblem('')
          // The header may have another name now.
          void gqlClient.refetchQueries({ include: 'active' })
        }}
        onError={failure => {
          setSaved(false)
          setProblem(
            (failure as { status?: number }).status === TAKEN
              ? 'The contact was not saved, because another account has this email address.'
              : 'The contact was not saved. Please try again.',
          )
        }}
      />
      <div ref={status} role="status">
        {isSaved && <Callout intent="success" description="The contact was saved." />}
      </div>
      {problem && <ErrorNotice description={problem} />}
    </>
  )
}

/** The contact of a patient, and a notice that says what became of it. */
export const ContactView = withZelto(Contact)
