// What `formRules` make of a schema.
import {
  type FormsPackagePageSchema,
  type FormsPackageQuestionSchema,
  type FormsPackageSectionSchema,
} from '@zelto/wire/formsPackageForm'
import { useMemo } from 'react'
import { createPageCheck } from '../engine/answerErrors'
import { conditionsHold } from '../engine/conditions'
import { newRow, startingValues } from '../engine/startingValues'
import { useValidationLocale } from '../useValidationLocale'
import { formRules } from './formRules'

/** The values with which a page starts before anything is known, and the check of its answers. */
export const useGenerateInitialValuesAndValidationSchema = (page: FormsPackagePageSchema | undefined) => {
  const texts = useValidationLocale()
  return useMemo(() => {
    const shown = page ?? {}
    return {
      initialValues: startingValues(shown, {}, formRules),
      formSchema: createPageCheck(shown, formRules, texts),
    }
  }, [page, texts])
}

/** The values of a row that a person adds to a list. */
export const generateInitialValuesFromQuestions = (questions: readonly FormsPackageQuestionSchema[]) =>
  newRow(questions, formRules)

export const shouldShowDynamicFormComponent = (
  { showWhen }: FormsPackagePageSchema | FormsPackageSectionSchema | FormsPackageQuestionSchema,
  values: object,
) => conditionsHold(showWhen, values)
