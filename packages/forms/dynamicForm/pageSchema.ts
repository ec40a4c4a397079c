// What the engine makes of the schema of a page, by the rules for the forms of this package.

import {
  type FormsPackagePageSchema,
  type FormsPackageQuestionSchema,
  type FormsPackageSectionSchema,
} from '@zelto/wire/formsPackageForm'
import { useMemo } from 'react'
import { createPageCheck } from '../engine/answerErrors'
import { conditionsHold } from '../engine/conditions'
import { newRow } from '../engine/defaultAnswers'
import { startingValues } from '../engine/startingValues'
import { useValidationLocale } from '../useValidationLocale'
import { formRules } from './formRules'

/** Gives the function that finds the errors on a page. Its texts are in the person's language. */
export const usePageCheck = (page: FormsPackagePageSchema | undefined) => {
  const texts = useValidationLocale()
  return useMemo(() => createPageCheck(page ?? {}, formRules, texts), [page, texts])
}

/** Gives the values with which a page without any answers starts, and as `formSchema` the function that finds its errors. */
export const useGenerateInitialValuesAndValidationSchema = (page: FormsPackagePageSchema | undefined) => {
  // Stays the same object, since a website's form may start over when it gets another one.
  const initialValues = useMemo(() => startingValues(page ?? {}, {}, formRules), [page])
  return { initialValues, formSchema: usePageCheck(page) }
}

/** The values of a row that a person adds to a list. */
export const generateInitialValuesFromQuestions = (questions: readonly FormsPackageQuestionSchema[]) =>
  newRow(questions, formRules)

/** Whether the conditions of a page, a section or a question hold for these answers. */
export const shouldShowDynamicFormComponent = (
  { showWhen }: FormsPackagePageSchema | FormsPackageSectionSchema | FormsPackageQuestionSchema,
  answers: object,
) => conditionsHold(showWhen, answers)
