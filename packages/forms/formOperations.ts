// For those who create a form: they need no form library of their own.
export { formResolver } from '@zelto/components/forms/formErrors'
export {
  FormProvider,
  useController,
  useFieldArray,
  useForm,
  useFormContext,
  useWatch,
} from 'react-hook-form'
