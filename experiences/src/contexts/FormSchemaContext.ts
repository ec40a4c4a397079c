import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type RoviviProfileForms } from '@zelto/wire/enrollment'
import { useMemo, useState } from 'react'
import { hasPages } from '../dynamicForm/hasPages'
import { createSharedValue } from './createSharedValue'
import { useRequestContext } from './RequestContext'

/** The forms that the enrollment portal describes. Each is absent until it is loaded. */
interface FormSchemas {
  /** The first part of the health history. */
  aboutYou?: DynamicFormSchema
  /** The second part. */
  roviviProfile?: DynamicFormSchema
  /** The page of thanks after the second part. Stays absent if the portal has none. */
  roviviProfileFormCompletion?: DynamicFormSchema
  /** The form for the insurance. */
  eligibility?: DynamicFormSchema
}

export const FormSchemaDefaults = {
  formSchemas: {} as FormSchemas,
  /**
   * Loads the forms of the health history: `aboutYou`, `roviviProfile` and its page of thanks. If one part can't be loaded, this
   * rejects, but keeps the other part.
   */
  retrieveFormSchema: async () => {},
  /** Loads the form for the insurance, `eligibility`. Rejects if that fails. */
  retrieveEligibilityFormSchema: async () => {},
}

const requirePages = (schema: DynamicFormSchema) => {
  if (!hasPages(schema)) throw new Error('A form came without its pages')
  return schema
}

export const useProvideFormSchemas = (): typeof FormSchemaDefaults => {
  const { epGet } = useRequestContext()
  const [formSchemas, setFormSchemas] = useState<FormSchemas>({})

  const operations = useMemo(() => {
    /** Keeps the forms that `readForms` finds in the response. */
    const load = async <Response>(path: string, readForms: (response: Response) => FormSchemas) => {
      const response: Response | undefined = await epGet(path)
      const hasSessionEnded = response === undefined
      if (hasSessionEnded) return
      const loaded = readForms(response)
      setFormSchemas(others => ({ ...others, ...loaded }))
    }
    const loadRoviviProfile = () =>
      load('/forms/rovivi-profile?include_completion_schema=true', (forms: RoviviProfileForms) => ({
        roviviProfile: requirePages(forms.formSchema),
        roviviProfileFormCompletion: hasPages(forms.formCompletionSchema)
          ? forms.formCompletionSchema
          : undefined,
      }))
    const loadAboutYou = () =>
      load('/forms/about-you', (form: DynamicFormSchema) => ({ aboutYou: requirePages(form) }))

    return {
      retrieveFormSchema: async () => {
        const loads = [loadRoviviProfile(), loadAboutYou()]
        // The caller shows an error as soon as this rejects, so the other form gets the time to arrive first.
        await Promise.allSettled(loads)
        await Promise.all(loads)
      },
      retrieveEligibilityFormSchema: () =>
        load('/forms/eligibility', (form: DynamicFormSchema) => ({ eligibility: requirePages(form) })),
    }
  }, [epGet])
  return { formSchemas, ...operations }
}

/** Loads the forms of the enrollment, and keeps them for the flows that show them. */
export const [FormSchemaContext, FormSchemaProvider, useFormSchemaContext] = createSharedValue(
  FormSchemaDefaults,
  useProvideFormSchemas,
)
