import { getMessageFromTree } from '@zelto/translations/formsTree'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'
import { type FormRules } from '../engine/FormRules'
import { maskedKinds } from '../engine/maskedKinds'

/** Finds a message by its path, such as "common.navigation.next". Any other path, such as "common", gives undefined. */
export const findMessage = (path: string | null | undefined) => {
  const found = path ? (getMessageFromTree(path) as MessageDescriptor | undefined) : undefined
  return typeof found === 'object' && typeof found.id === 'string' ? found : undefined
}

const isNumber = (text: string) => text.trim() !== '' && Number.isFinite(Number(text))

/** How the engine reads the forms of this package, which the web portals show. */
export const formRules: FormRules<FormsPackageQuestionSchema> = {
  kinds: {
    ...maskedKinds,
    text: {
      answerType: 'text',
      builtInCheck: { passes: text => text.length <= 255, message: 'textMax' },
    },
    number: {
      answerType: 'number',
      // Refuses texts such as "ten". Although the error asks for a whole number, 1.5 passes, too: only the rule "integer" refuses it.
      builtInCheck: { passes: isNumber, message: 'wholeNumber' },
    },
    // The value of the first option may be "", as in "Select one...". That choice has to pass the validation rules, too.
    select: { answerType: 'option', checksEmptyText: true },
    radio: { answerType: 'option' },
    typeahead: { answerType: 'option' },
    checkbox: { answerType: 'checkbox' },
    checklist: { answerType: 'options' },
    objectList: { answerType: 'rows' },
    // Shows something instead of asking for an answer.
    display: { answerType: 'record' },
  },
  // `FormSelect` chooses its first option if there is no answer at all. The empty text means that nothing is chosen yet.
  defaultAnswer: ({ type, defaultValue }) =>
    type === 'select' && defaultValue === undefined ? '' : defaultValue,
  rowQuestions: ({ data }) => data?.optionsSchema ?? [],
  findMessage,
}
