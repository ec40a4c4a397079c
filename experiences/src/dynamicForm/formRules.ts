import { type FormRules, type QuestionKind } from '@zelto/forms/engine/FormRules'
import { getMessageFromTreeOrKey, isMessageDescriptor } from '@zelto/translations/messageTree'
import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'

export const findMessage = (key: string | null | undefined) => {
  const found = getMessageFromTreeOrKey(key)
  return isMessageDescriptor(found) ? found : undefined
}

const shortText: QuestionKind = {
  holds: 'text',
  ownCheck: { passes: text => text.length <= 255, message: 'textMax' },
}
const choice: QuestionKind = { holds: 'text', isChoice: true }

/** The forms that the enrollment portal writes for the app. */
export const formRules: FormRules<DynamicFormQuestionSchema> = {
  kinds: {
    text: shortText,
    textArea: shortText,
    number: {
      holds: 'number',
      ownCheck: { passes: text => /^\d+$/.test(text), message: 'wholeNumber' },
    },
    radio: choice,
    select: choice,
    dropdownSelect: choice,
    dropdown: choice,
    typeahead: choice,
    checkbox: { holds: 'text', isTickBox: true },
    checklist: { holds: 'list', isChoice: true },
    objectList: { holds: 'rows' },
    // The name that was searched for belongs to the question, too.
    pcpSearch: { holds: 'record', companions: () => ['providerName'] },
    fileUpload: { holds: 'text', companions: key => [`${key}_metadata`] },
  },
  startOf: ({ defaultValue }) => defaultValue || '',
  rowQuestions: ({ optionsSchema = [] }) => optionsSchema,
  findMessage,
}
