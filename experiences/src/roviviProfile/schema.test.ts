/*
 * Collects the text keys of the whole schema, however deeply nested, and looks each one up in the
 * message catalogs.
 */
import { findMessage } from '../dynamicForm/formRules'
import { schema } from './schema'

const TEXTS = ['heading', 'label', 'description', 'placeholder', 'addLabel']

const textKeys = (part: object): unknown[] =>
  Object.entries(part).flatMap(([property, value]) => {
    // The labels of such options, the state names, are plain text and have no catalog entry.
    if (property === 'options' && 'skipOptionTranslation' in part) return []
    if (TEXTS.includes(property)) return value ?? []
    return value && typeof value === 'object' ? textKeys(value) : []
  })

test('the texts of the form stand in the catalogs, but for a description that two questions share', () => {
  const unknown = textKeys(schema).filter(key => !findMessage(key as string))
  expect(unknown).toEqual(['haveUndergoneSurgeries', 'haveUndergoneSurgeries'])
})
