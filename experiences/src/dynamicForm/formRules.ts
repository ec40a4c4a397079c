import { type FormRules, type QuestionKind } from '@zelto/forms/engine/FormRules'
import { maskedKinds } from '@zelto/forms/engine/maskedKinds'
import { getMessageFromTreeOrKey, isMessageDescriptor } from '@zelto/translations/messageTree'
import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'

/** Finds a message by its path ("common.navigation.next") or its id ("next"). Any other key gives undefined. */
export const findMessage = (key: string | null | undefined) => {
  const found = getMessageFromTreeOrKey(key)
  return isMessageDescriptor(found) ? found : undefined
}

const limitedText: QuestionKind = {
  answerType: 'text',
  builtInCheck: { passes: text => text.length <= 255, message: 'textMax' },
}

/** How the engine reads the forms that the enrollment portal writes for the app. */
export const formRules: FormRules<DynamicFormQuestionSchema> = {
  kinds: {
    ...maskedKinds,
    text: limitedText,
    textArea: limitedText,
    number: {
      answerType: 'number',
      builtInCheck: { passes: text => /^\d+$/.test(text), message: 'wholeNumber' },
    },
    radio: { answerType: 'option' },
    select: { answerType: 'option' },
    dropdownSelect: { answerType: 'option' },
    dropdown: { answerType: 'option' },
    typeahead: { answerType: 'option' },
    checkbox: { answerType: 'checkbox' },
    checklist: { answerType: 'options' },
    objectList: { answerType: 'rows' },
    // Beside the doctor whom the person chooses, the form has the name that they searched for.
    pcpSearch: { answerType: 'record', extraFields: () => ['providerName'] },
    // The answer is the local address of the file. The file itself is in the extra field.
    fileUpload: { answerType: 'text', extraFields: key => [`${key}_metadata`] },
  },
  defaultAnswer: ({ defaultValue }) => defaultValue || '',
  rowQuestions: ({ optionsSchema = [] }) => optionsSchema,
  findMessage,
}
