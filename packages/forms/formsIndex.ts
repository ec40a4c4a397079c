// What the package offers to screens. Its own modules import each other by file.
export { formResolver } from '@zelto/components/forms/formErrors'
export {
  FormProvider,
  useController,
  useFieldArray,
  useForm,
  useFormContext,
  useWatch,
} from 'react-hook-form'
export { FormImagePickerInput } from './FormImagePickerInput'
export { FormTextArea } from './FormTextArea'
