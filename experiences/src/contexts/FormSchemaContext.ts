import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type RoviviProfileForms } from '@zelto/wire/enrollment'
import { useMemo, useState } from 'react'
import { hasPages } from '../dynamicForm/hasPages'
import { createSharedValue } from './createSharedValue'
import { useRequestContext } from './RequestContext'

/** The forms that the enrollment portal writes, as far as they are loaded. */
interface FormSchemas {
  roviviProfile?: DynamicFormSchema
  /** Shown once the health profile is complete. */
  roviviProfileFormCompletion?: DynamicFormSchema
  aboutYou?: DynamicFormSchema
  eligibility?: DynamicFormSchema
}

export const FormSchemaDefaults = {
  formSchemas: {} as FormSchemas,
  /** Loads the forms of the health history. Rejects if one of them fails. */
  retrieveFormSchema: async () => {},
  /** Loads the form for the insurance. */
  retrieveEligibilityFormSchema: async () => {},
}

const checkPages = (schema: DynamicFormSchema) => {
  if (!hasPages(schema)) throw new Error('A form came without its pages')
  return schema
}

export const useProvideFormSchemas = (): typeof FormSchemaDefaults => {
  const { epGet } = useRequestContext()
  const [formSchemas, setFormSchemas] = useState<FormSchemas>({})

  const loads = useMemo(() => {
    const load = async <Answer>(path: string, readForms: (answer: Answer) => FormSchemas) => {
      const answer: Answer | undefined = await epGet(path)
      const hasSessionEnded = answer === undefined
      if (hasSessionEnded) return
      const loaded = readForms(answer)
      setFormSchemas(others => ({ ...others, ...loaded }))
    }
    const loadProfile = () =>
      load('/forms/rovivi-profile?include_completion_schema=true', (forms: RoviviProfileForms) => ({
        roviviProfile: checkPages(forms.formSchema),
        roviviProfileFormCompletion: hasPages(forms.formCompletionSchema)
          ? forms.formCompletionSchema
          : undefined,
      }))
    const loadAboutYou = () =>
      load('/forms/about-you', (form: DynamicFormSchema) => ({ aboutYou: checkPages(form) }))

    return {
      retrieveFormSchema: async () => {
        const both = [loadProfile(), loadAboutYou()]
        // A failure counts only once the other load has ended, too.
        await Promise.allSettled(both)
        await Promise.all(both)
      },
      retrieveEligibilityFormSchema: () =>
        load('/forms/eligibility', (form: DynamicFormSchema) => ({ eligibility: checkPages(form) })),
    }
  }, [epGet])
  return { formSchemas, ...loads }
}

/** The forms of the enrollment's flows. */
export const [FormSchemaContext, FormSchemaProvider, useFormSchemaContext] = createSharedValue(
  FormSchemaDefaults,
  useProvideFormSchemas,
)
