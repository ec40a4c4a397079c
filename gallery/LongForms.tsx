import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { Form } from '@zelto/components/forms/Form'
import { InputField } from '@zelto/components/forms/InputField'
import { DynamicForm } from '@zelto/experiences/dynamicForm/DynamicForm'
import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { View } from 'react-native'
import { Kept } from './Kept'

const keys = Array.from({ length: 200 }, (_, index) => `field${index}`)

/** Every second question depends on the first one, and the last one is wrong at first. */
const schema: DynamicFormSchema = {
  heading: 'yourRoviviProfile',
  pages: [
    {
      sections: [
        {
          questions: keys.map((key, index) => ({
            key,
            type: 'text',
            label: 'name',
            showWhen: index % 2 ? [{ key: keys[0]!, value: ['has_value'] }] : undefined,
            validation: [
              { type: 'required', label: 'required' },
              { type: 'max', value: 40 },
              { type: 'regex', value: String.raw`^\w*$`, label: 'invalid' },
            ],
          })),
        },
      ],
    },
  ],
}

const filled = Object.fromEntries(keys.map(key => [key, 'Ana']))

/** Two pages for `bench:form`: the same fields with rules and without. Nothing is drawn before a press. */
export const LongForms = () => (
  <Kept start="">
    {(shown, show) => (
      <View style={{ gap: 16 }}>
        <Button text="200 fields" onPress={() => show('fields')} />
        <Button text="200 questions with rules" onPress={() => show('questions')} />
        {shown === 'fields' && (
          <Form initialValues={filled} onSubmit={() => {}}>
            {keys.map(key => (
              <InputField
                key={key}
                isLarge
                name={key}
                labelMessage={messages.name}
                testID={`dynamic-form-${key}-field`}
                style={{ marginBottom: 24 }}
              />
            ))}
            <SubmitButton labelMessage={messages.submit} />
          </Form>
        )}
        {shown === 'questions' && (
          <DynamicForm
            schema={schema}
            page={0}
            initialValues={{ ...filled, [keys.at(-1)!]: '' }}
            // At each key, and so more often than a host that waits for a pause.
            onChange={readDraft => void readDraft()}
            onSubmit={async () => {}}
          />
        )}
      </View>
    )}
  </Kept>
)
