/*
 * Tests the dialog through its rendered buttons and fields, then the conversion to and from the
 * back end's form and the request body. `show` renders a copy of a sample and returns that very
 * record. The dialog writes its answers into it, so a test reads them back with `answersOf`. The
 * `saveDialog` that a test passes decides whether sending succeeds. The ids of dialogs whose form
 * has been open outlive a single test, so samples that begin with a form get their own
 * `conversationDialogId`.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { choosePicture } from '@zelto/platform/pictures'
import { cloneDeep } from '@zelto/utils/values'
import { type ServerAssistantDialog } from '@zelto/wire/chat'
import { type ComponentProps } from 'react'
import { IntlProvider } from 'react-intl'
import { AccessibilityInfo, Modal, Text } from 'react-native'
import { FormDialogData, FormOnlyDialogData, StructuredOptionDialogData } from '../samples/dialogs'
import { type AssistantDialog } from './AssistantDialog'
import { DecoratedChatItem } from './DecoratedChatItem'
import { convertDialogToResponse, parseAssistantDialogData } from './dialogOnWire'
import { DialogProvider } from './DialogProvider'
import { formatDialogForRequest } from './formatDialogForRequest'

// Jest lifts these calls above the imports, so the modules under test get the fakes.
// `choosePicture` returns undefined until a test gives it a result.
jest.mock('@zelto/platform/pictures', () => ({ choosePicture: jest.fn(), takePicture: jest.fn() }))
jest.mock('@zelto/platform/permissions', () => ({ askPermission: async () => 'granted' }))
jest.mock('@zelto/platform/fileTransfer', () => ({
  appendFile: async (form: FormData, ...part: string[]) => form.append(part[0]!, part.slice(1).join(' ')),
}))

type Given = Partial<ComponentProps<typeof DialogProvider> & ComponentProps<typeof DecoratedChatItem>>

/**
 * `isMostRecentMessage` belongs to the chat item; the other given props go to the provider.
 */
const itemOf = (dialog: AssistantDialog, { isMostRecentMessage, ...given }: Given) => (
  <IntlProvider locale="en">
    <DialogProvider dialog={dialog} {...given}>
      <DecoratedChatItem isMostRecentMessage={isMostRecentMessage}>
        <Text>A message</Text>
      </DecoratedChatItem>
    </DialogProvider>
  </IntlProvider>
)
const show = (sample: AssistantDialog, given: Given = {}) => {
  // Answers are written into the record itself. Without a copy, those of one test would remain in
  // the sample for the next.
  const dialog = cloneDeep(sample)
  render(itemOf(dialog, given))
  return dialog
}
const press = (text: string) => fireEvent.press(screen.getByText(text))
/**
 * Gives one entry for each prompt: undefined if it has no answers, but [''] for a form whose only
 * field was left empty.
 */
const answersOf = ({ prompts }: AssistantDialog) =>
  prompts.map(({ responses }) => responses?.map(({ responseValue }) => responseValue))

test('a form that could not be sent stays open and filled, and the next press sends it', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent')
  const sent: unknown[] = []
  const answers = [false, true]
  const saveDialog = jest.fn(async (dialog: AssistantDialog) => {
    // Takes the answers at the moment of the call. The mock itself keeps only a reference to the
    // record, which later presses change.
    sent.push(answersOf(dialog))
    return answers.shift()
  })
  show(FormDialogData, { saveDialog })
  press('Add to food log')
  // This option leads to another prompt, so its answer is recorded but not yet sent.
  expect(saveDialog).not.toHaveBeenCalled()
  jest.mocked(choosePicture).mockResolvedValue({ assets: [{ uri: 'file:///soup.jpg' }] })
  press('Upload from library')
  // The picture arrives asynchronously. Submitting before it is shown would send '' for it.
  await screen.findByTestId('display-image')
  fireEvent.changeText(screen.getByLabelText('Description'), 'Soup')
  press('Submit')
  await screen.findByText('We could not send your message at this time')
  expect(screen.getByLabelText('Description').props.value).toBe('Soup')
  expect(focus).toHaveBeenCalledTimes(1)
  press('Submit')
  await waitFor(() => expect(saveDialog).toHaveBeenCalledTimes(2))
  await screen.findByText('Submit')
  expect(screen.queryByText('We could not send your message at this time')).toBeNull()
  // The second attempt has to send the same as the first: the chosen option, then the form's
  // answers in the order of its options.
  const all = [['Add to food log'], ['file:///soup.jpg', 'Soup']]
  expect(sent).toEqual([all, all])
})

test('who skips after a form that could not be sent sends nothing of it', async () => {
  const saveDialog = jest.fn(async () => false)
  const dialog = show(FormDialogData, { saveDialog })
  press('Add to food log')
  fireEvent.changeText(screen.getByLabelText('Description'), 'Soup')
  press('Submit')
  await screen.findByText('We could not send your message at this time')
  fireEvent.press(screen.getByTestId('close-modal-icon'))
  // An answer to the first prompt discards those to later ones. The failed attempt had left 'Soup'
  // in the record, and this press has to remove it.
  press('Skip')
  await waitFor(() => expect(saveDialog).toHaveBeenCalledTimes(2))
  expect(answersOf(dialog)).toEqual([['Skip'], undefined])
})

test('after an option that could not be sent, the form of another option opens without an error', async () => {
  const saveDialog = jest.fn(async () => false)
  show(FormDialogData, { saveDialog })
  press('Skip')
  // Lets the rejected save finish. Until its status is 'failed', the next press would be ignored
  // as one made during saving.
  await act(async () => {})
  expect(saveDialog).toHaveBeenCalledTimes(1)
  press('Add to food log')
  expect(screen.getByText('Submit')).toBeTruthy()
  expect(screen.queryByText('We could not send your message at this time')).toBeNull()
})

test('the buttons behind an open form answer the first prompt, not the form', async () => {
  const saveDialog = jest.fn(async () => true)
  const dialog = show(FormDialogData, { saveDialog })
  press('Add to food log')
  // The form is the focused prompt now, but the buttons still belong to the first one. 'Skip'
  // leads nowhere, so it is sent at once.
  press('Skip')
  await act(async () => {})
  expect(saveDialog).toHaveBeenCalledTimes(1)
  expect(answersOf(dialog)).toEqual([['Skip'], undefined])
})

test('a closed form returns to the first prompt, and opens again with what was typed', () => {
  const sample = cloneDeep(FormDialogData)
  const [question, form] = sample.prompts
  // Makes 'Skip' lead to a second form. The copy needs its own name, by which `nextPrompt` finds
  // it, and its own id, under which its typed values are kept.
  question!.options![1]!.nextPrompt = 'other form'
  sample.prompts.push({ ...form!, dialogPromptId: 3, name: 'other form' })
  const dialog = show(sample, { saveDialog: async () => true })
  press('Add to food log')
  fireEvent.changeText(screen.getByLabelText('Description'), 'Soup')
  fireEvent.press(screen.getByTestId('close-modal-icon'))
  expect(screen.queryByText('Submit')).toBeNull()
  // What is typed is only a draft. A form's answers enter the record when it is submitted.
  expect(answersOf(dialog)).toEqual([['Add to food log'], undefined, undefined])
  press('Skip')
  expect(screen.getByLabelText('Description').props.value).toBe('')
  fireEvent.press(screen.getByTestId('close-modal-icon'))
  press('Add to food log')
  expect(screen.getByLabelText('Description').props.value).toBe('Soup')
})

test('a required field has to be filled in; an option without a field is never missing', async () => {
  const dialog = cloneDeep(FormOnlyDialogData)
  // The picture becomes an option of a type that has no field, yet is marked as required. If the
  // validation counted it, the form could never be sent.
  const [picture, description] = dialog.prompts[0]!.options!
  dialog.prompts[0]!.options = [
    { ...picture!, optionType: 'structured', required: true },
    { ...description!, required: true },
  ]
  const saveDialog = jest.fn(async () => true)
  show({ ...dialog, conversationDialogId: 11 }, { saveDialog })
  // The rule trims before it checks, so a single space counts as empty.
  fireEvent.changeText(screen.getByLabelText('Description'), ' ')
  press('Submit')
  await screen.findByText('Required')
  expect(saveDialog).not.toHaveBeenCalled()
  fireEvent.changeText(screen.getByLabelText('Description'), 'Soup')
  press('Submit')
  await waitFor(() => expect(saveDialog).toHaveBeenCalled())
})

test('a form that comes first opens by itself only once, and only at the last message', () => {
  const dialog = { ...FormOnlyDialogData, conversationDialogId: 12 }
  const isOpen = () => !!screen.queryByText('Submit')
  // A form that stays closed isn't remembered as opened, so this step doesn't use up the one
  // automatic opening.
  show(dialog, { isMostRecentMessage: false })
  expect(isOpen()).toBe(false)
  // Mounts the message anew with another copy of the record. Only the id 12 links these
  // renderings. Without `isMostRecentMessage`, the item behaves as the last message.
  show(dialog)
  expect(isOpen()).toBe(true)
  // The back button of a phone.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')
  expect(isOpen()).toBe(false)
  show(dialog)
  expect(isOpen()).toBe(false)
  press('Add to form')
  expect(isOpen()).toBe(true)
})

test('a press opens the form that an iPhone could not open while the photo library was open', () => {
  show({ ...FormOnlyDialogData, conversationDialogId: 13 })
  // The phone tries it once for each window, and doesn't tell that it has failed.
  const tried = () => screen.UNSAFE_getByType(Modal).instance
  const failed = tried()
  fireEvent.press(screen.getAllByText('Add to form')[0]!)
  // The press raises the modal's key, so React mounts a new instance. The text alone would prove
  // nothing, because `isOpen` was already true.
  expect(tried()).not.toBe(failed)
  expect(screen.getByText('Submit')).toBeTruthy()
})

test.each([
  ['2026-01-01T00:00:00+00:00', 0],
  [null, 1],
])('an option answers the dialog until it expires: %s', async (expiresOn, saves) => {
  const saveDialog = jest.fn(async () => true)
  const dialog = show({ ...StructuredOptionDialogData, expiresOn }, { saveDialog })
  press('Skip')
  await waitFor(() => expect(saveDialog).toHaveBeenCalledTimes(saves))
  // A press records its answer before it saves, so undefined here shows that the expired dialog
  // ignored the press altogether.
  expect(answersOf(dialog)).toEqual([saves ? ['Skip'] : undefined])
})

test('of two options pressed at once only the first one counts', async () => {
  let finish = () => {}
  // The promise stays pending until `finish` is called, so the first save is still running when
  // the second press comes.
  const saveDialog = () => new Promise<boolean>(resolve => (finish = () => resolve(true)))
  const [prompt] = StructuredOptionDialogData.prompts
  const options = ['Yes', 'No'].map(name => ({
    optionName: name,
    optionText: name,
    optionType: 'structured',
  }))
  const dialog = show(
    { ...StructuredOptionDialogData, expiresOn: null, prompts: [{ ...prompt!, options }] },
    { saveDialog },
  )
  // Within one `act` there is no render between the presses, so the buttons aren't disabled yet.
  // Only the status that the handler reads directly stops 'No'.
  act(() => {
    press('Yes')
    press('No')
  })
  expect(answersOf(dialog)).toEqual([['Yes']])
  await act(async () => finish())
})

test('another dialog in the same place starts anew, another record of the same one goes on', async () => {
  const given = { saveDialog: async () => false }
  const { rerender } = render(itemOf(cloneDeep(FormDialogData), given))
  press('Add to food log')
  // The record is new but its id is the same, so the form has to stay open; otherwise the next
  // line would find no 'Submit'.
  rerender(itemOf(cloneDeep(FormDialogData), given))
  press('Submit')
  await screen.findByText('We could not send your message at this time')
  rerender(itemOf(cloneDeep({ ...FormDialogData, conversationDialogId: 2 }), given))
  expect(screen.queryByText('Submit')).toBeNull()
  press('Add to food log')
  expect(screen.queryByText('We could not send your message at this time')).toBeNull()
})

/**
 * The prompts come with the ids 2 and 1, and the option texts give a repeated and an empty field
 * name.
 */
const received: ServerAssistantDialog = {
  conversation_dialog_id: 7,
  conversation_id: 'c',
  interaction_id: null,
  prompts: [
    {
      dialog_prompt_id: 2,
      prompt_data: [
        {
          text: 'Look',
          type: 'single-resource',
          resources: [{ resource_url: '/a', description: 'b', title: 'c' }],
        },
      ],
      options: [
        { option_text: '¿Qué?', option_type: 'free_text', next_prompt: null, required: true },
        { option_text: 'Qu', option_type: 'image' },
        { option_text: '是', option_type: 'image' },
      ],
      response_type: 'form',
      name: 'second',
    },
    { dialog_prompt_id: 1, prompt_data: [], response_type: 'free_text', name: 'first' },
  ],
}

test('a dialog goes back as it came, with the prompts in their order', () => {
  const dialog = parseAssistantDialogData(received)
  expect(dialog.prompts.map(({ name }) => name)).toEqual(['first', 'second'])
  // Each field needs a name of its own.
  expect(dialog.prompts[1]!.options!.map(({ optionName }) => optionName)).toEqual(['Qu', 'Qu1', '2'])
  const [second, first] = received.prompts
  // The generated `optionName` must not go back: as an extra key it would fail this comparison.
  expect(JSON.parse(JSON.stringify(convertDialogToResponse(dialog)))).toEqual({
    ...received,
    prompts: [first, second],
  })
})

test('a request has a part for each picture, whose name stands in the dialog', async () => {
  const dialog = parseAssistantDialogData(received)
  const image = (responseValue: string) => ({ responseType: 'image', responseValue })
  // The empty answer stands for a picture field that was not filled in.
  dialog.prompts[1]!.responses = [image('file:///a.jpg'), image(''), image('file:///b.jpg')]
  const form = await formatDialogForRequest(dialog)
  const parts = [...(form as unknown as Iterable<[string, string]>)]
  // The numbers are the indexes of prompt and answer. The empty answer gets no part but keeps its
  // place, so the third is 'image-1-2', not 'image-1-1'.
  expect(parts.slice(0, -1)).toEqual([
    ['image-1-0', 'file:///a.jpg image-1-0 image/jpeg'],
    ['image-1-2', 'file:///b.jpg image-1-2 image/jpeg'],
  ])
  const [name, sent] = parts.at(-1)!
  expect(name).toBe('dialog_data')
  const values = (JSON.parse(sent) as ServerAssistantDialog).prompts[1]!.responses!
  expect(values.map(value => value.response_value)).toEqual(['image-1-0', '', 'image-1-2'])
  // The names replace addresses only in a copy. Otherwise a second attempt would take 'image-1-0'
  // for the address of a picture.
  expect(dialog.prompts[1]!.responses[0]).toEqual(image('file:///a.jpg'))
})
