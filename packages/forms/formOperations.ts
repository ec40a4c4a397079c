// The functions of the form library, for code that creates a form with the fields of this package.
export { formResolver } from '@zelto/components/forms/formErrors'
export {
  FormProvider,
  useController,
  useFieldArray,
  useForm,
  useFormContext,
  useWatch,
} from 'react-hook-form'
