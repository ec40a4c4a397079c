// What `formRules` make of a schema.
import { createPageCheck } from '@zelto/forms/engine/answerErrors'
import { conditionsHold } from '@zelto/forms/engine/conditions'
import { type ValidationTexts } from '@zelto/forms/engine/FormRules'
import { newRow, startingValues } from '@zelto/forms/engine/startingValues'
import {
  type DynamicFormPageSchema,
  type DynamicFormQuestionSchema,
  type DynamicFormShowWhen,
} from '@zelto/wire/dynamicForm'
import { formRules } from './formRules'

/** The values with which a page starts before anything is known, and the check of its answers. */
export const generateInitialValuesAndValidationSchema = (
  page: DynamicFormPageSchema,
  texts: ValidationTexts,
) => ({
  initialValues: startingValues(page, {}, formRules),
  formSchema: createPageCheck(page, formRules, texts),
})

/** The values of a row that a person adds to a list. */
export const generateInitialValuesFromQuestions = (questions: readonly DynamicFormQuestionSchema[]) =>
  newRow(questions, formRules)

/** Whether a page, a section or a question with these conditions is shown. */
export const shouldShowDynamicFormComponent = (values: object, conditions?: DynamicFormShowWhen | null) =>
  conditionsHold(conditions, values)
