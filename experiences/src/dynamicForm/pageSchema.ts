// What the engine makes of the schema of a page, by the rules for the forms of the enrollment portal.

import { createPageCheck } from '@zelto/forms/engine/answerErrors'
import { conditionsHold } from '@zelto/forms/engine/conditions'
import { newRow } from '@zelto/forms/engine/defaultAnswers'
import { type ValidationTexts } from '@zelto/forms/engine/FormRules'
import { startingValues } from '@zelto/forms/engine/startingValues'
import {
  type DynamicFormPageSchema,
  type DynamicFormQuestionSchema,
  type DynamicFormShowWhen,
} from '@zelto/wire/dynamicForm'
import { formRules } from './formRules'

/** Gives the values with which a page without any answers starts, and as `formSchema` the function that finds its errors. */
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

/** Whether a page, a section or a question with these conditions is shown for these answers. */
export const shouldShowDynamicFormComponent = (answers: object, conditions?: DynamicFormShowWhen | null) =>
  conditionsHold(conditions, answers)
