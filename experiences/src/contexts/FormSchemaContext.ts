import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type RoviviProfileForms } from '@zelto/wire/enrollment'
import { useCallback, useState } from 'react'
import { hasPages } from '../dynamicForm/hasPages'
import { createSharedValue } from './createSharedValue'
import { useRequestContext } from './RequestContext'

/** The forms of the enrollment portal, as far as they are loaded. */
interface FormSchemas {
  roviviProfile?: DynamicFormSchema
  /** Shown once the health profile is complete. */
  roviviProfileFormCompletion?: DynamicFormSchema
  aboutYou?: DynamicFormSchema
  eligibility?: DynamicFormSchema
}

export const FormSchemaDefaults = {
  formSchemas: {} as FormSchemas,
  /** Loads all but the one for eligibility. */
  retrieveFormSchema: async () => {},
  retrieveEligibilityFormSchema: async () => {},
}

export const useProvideFormSchemas = (): typeof FormSchemaDefaults => {
  const { epGet } = useRequestContext()
  const [formSchemas, setFormSchemas] = useState<FormSchemas>({})

  const load = useCallback(
    async <Answer>(path: string, schemasIn: (answer: Answer) => FormSchemas) => {
      const answer: Answer | undefined = await epGet(path)
      // Without a session the requests give nothing.
      if (answer === undefined) return
      const schemas = schemasIn(answer)
      if (!hasPages(Object.values(schemas)[0])) throw new Error('A form came without its pages')
      setFormSchemas(held => ({ ...held, ...schemas }))
    },
    [epGet],
  )
  const retrieveFormSchema = useCallback(async () => {
    const loads = [
      load(
        '/forms/rovivi-profile?include_completion_schema=true',
        ({ formSchema, formCompletionSchema }: RoviviProfileForms) => ({
          roviviProfile: formSchema,
          roviviProfileFormCompletion: hasPages(formCompletionSchema) ? formCompletionSchema : undefined,
        }),
      ),
      load('/forms/about-you', (aboutYou: DynamicFormSchema) => ({ aboutYou })),
    ]
    // A failure counts only once the other one has ended, too.
    await Promise.allSettled(loads)
    await Promise.all(loads)
  }, [load])
  const retrieveEligibilityFormSchema = useCallback(
    () => load('/forms/eligibility', (eligibility: DynamicFormSchema) => ({ eligibility })),
    [load],
  )
  return { formSchemas, retrieveFormSchema, retrieveEligibilityFormSchema }
}

export const [FormSchemaContext, FormSchemaProvider, useFormSchemaContext] = createSharedValue(
  FormSchemaDefaults,
  useProvideFormSchemas,
)
