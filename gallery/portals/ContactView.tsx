import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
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
  const [said, say] = useState('')
  const line = useRef<HTMLParagraphElement>(null)
  // The line is below the button, and may be outside of the window.
  useEffect(() => {
    line.current?.scrollIntoView({ block: 'nearest' })
  }, [said])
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
          say('The contact was saved.')
          // The header may have another name now.
          void gqlClient.refetchQueries({ include: 'active' })
        }}
        onError={failure =>
          say(
            (failure as { status?: number }).status === TAKEN
              ? 'The contact was not saved, because another account has this email address.'
              : 'The contact was not saved. Please try again.',
          )
        }
      />
      <p ref={line} className="note" role="status">
        {said}
      </p>
    </>
  )
}

/** The contact of a patient, and a line that says what became of it. */
export const ContactView = withZelto(Contact)
