/*
 * Runs schema-driven forms without an enrollment server and shows the values they would send. A
 * sample picks a schema and perhaps some first values; Flow then keeps the page number, waits for
 * the send function it gets from SampleLine, and moves on or prints the result. The condition
 * checklist works differently: it sits in a plain Form whose changes are mirrored below it.
 */
import { Form } from '@zelto/components/forms/Form'
import { FormChanges } from '@zelto/components/forms/FormChanges'
import { Body } from '@zelto/components/text/textFamily'
import { ConditionReporter } from '@zelto/experiences/conditionReporter/ConditionReporter'
import { DynamicForm } from '@zelto/experiences/dynamicForm/DynamicForm'
import { schema } from '@zelto/experiences/roviviProfile/schema'
import { formatResponse } from '@zelto/utils/keyCase'
import { noop } from '@zelto/utils/noop'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { useState } from 'react'
import { startedRoviviHistory } from '../../backend/enrollment/startedRoviviHistory'
import { LongForms } from '../LongForms'
import { type Page } from '../Page'
import { SampleLine } from '../SampleLine'

// As the enrollment client gives it.
const profile = formatResponse<DynamicFormSchema>(schema)

const required = [{ type: 'required', label: 'required' }]

/**
 * Three pages: a zip that must be filled in, the doctor search, and a closing page with a heading
 * and no questions.
 */
const doctorForm: DynamicFormSchema = {
  heading: 'providerContactInformation',
  pages: [
    { sections: [{ questions: [{ key: 'postalZip', type: 'text', label: 'zip', validation: required }] }] },
    {
      // Whoever picks a doctor, or none, goes on at once.
      hideActionButtons: true,
      sections: [
        {
          questions: [
            {
              key: 'physician',
              type: 'pcpSearch',
              label: 'searchProviderText',
              placeholder: 'enterProvider',
            },
          ],
        },
      ],
    },
    { heading: 'pleaseNote', sections: [] },
  ],
}

/**
 * initialValues may be left out, as Flow spreads it into a new object and spreading undefined
 * gives {}.
 */
interface Props {
  schema: DynamicFormSchema
  initialValues?: object
  send: () => Promise<unknown>
}

/** Goes from page to page as a flow does, and shows what it would have sent in the end. */
const Flow = ({ schema: shown, initialValues, send }: Props) => {
  // Counts from zero and is changed only by the two handlers below, so the form itself does not
  // decide which page it shows.
  const [page, setPage] = useState(0)
  const [sent, setSent] = useState('')
  // Once there is a result, it takes the place of the form, and no control here leads back.
  return sent ? (
    <Body testID="sent">{sent}</Body>
  ) : (
    <DynamicForm
      schema={shown}
      page={page}
      initialValues={{ ...initialValues }}
      onGoBack={() => setPage(page - 1)}
      onSubmit={async (values, isLastPage) => {
        // Must finish before the page changes. If it rejects, neither setter runs, so the same
        // page stays and the rejection goes on to the form.
        await send()
        if (isLastPage) setSent(JSON.stringify(values, null, 1))
        else setPage(page + 1)
      }}
    />
  )
}

const flow = (of: DynamicFormSchema, initialValues?: object) => (
  <SampleLine>{send => <Flow schema={of} initialValues={initialValues} send={send} />}</SampleLine>
)

/** Shows what is in the form around the checklist. */
const Conditions = () => {
  // Starts with hasCancer set, so the printed values have content before the first change; later
  // FormChanges replaces the whole object.
  const [values, setValues] = useState<object>({ hasCancer: true })
  return (
    <Form initialValues={values} onSubmit={noop}>
      <ConditionReporter />
      <FormChanges onChange={setValues} />
      <Body>{JSON.stringify(values, null, 1)}</Body>
    </Form>
  )
}

/**
 * slice(8, 10) takes the ninth and tenth pages. Flow still starts at page 0, which is then the
 * ninth page of the full profile.
 */
export const healthProfile: Page = {
  title: 'A health profile',
  samples: {
    'DynamicForm with eleven pages, some of them filled': () => flow(profile, startedRoviviHistory),
    'DynamicForm that has an address checked': () => flow({ ...profile, pages: profile.pages.slice(8, 10) }),
    'DynamicForm that finds a doctor, such as Smith near 94105': () => flow(doctorForm),
    'DynamicForm with very many questions': () => <LongForms />,
    'ConditionReporter, which staff fill in': () => <Conditions />,
  },
}
