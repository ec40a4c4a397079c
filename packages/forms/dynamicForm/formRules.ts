import { getMessageFromTree } from '@zelto/translations/formsTree'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'
import { type FormRules, type QuestionKind } from '../engine/FormRules'

/** The message at a path. A path that leads to a branch of the texts, or to a part of a message, names none. */
export const findMessage = (path: string | null | undefined) => {
  const found = path ? (getMessageFromTree(path) as MessageDescriptor | undefined) : undefined
  return typeof found === 'object' && typeof found.id === 'string' ? found : undefined
}

const choice: QuestionKind = { holds: 'text', isChoice: true }

/** The forms that this package shows. */
export const formRules: FormRules<FormsPackageQuestionSchema> = {
  kinds: {
    // The message says "Text is too long", without the limit.
    text: { holds: 'text', ownCheck: { passes: text => text.length <= 255, message: 'textMax' } },
    // Also 1.5, unless the question has the rule "integer". The message is the same.
    number: {
      holds: 'number',
      ownCheck: { passes: text => !!text.trim() && Number.isFinite(Number(text)), message: 'wholeNumber' },
    },
    // Its first option, "Select one...", may have the value "".
    select: { ...choice, checksEmptyText: true },
    radio: choice,
    typeahead: choice,
    checkbox: { holds: 'text', isTickBox: true },
    checklist: { holds: 'list', isChoice: true },
    objectList: { holds: 'rows' },
    display: { holds: 'record' },
  },
  startOf: ({ type, defaultValue }) => (type === 'select' && defaultValue === undefined ? '' : defaultValue),
  rowQuestions: ({ data }) => data?.optionsSchema ?? [],
  findMessage,
}
