import type { DynamicFormSchema } from '@zelto/wire/dynamicForm'

export const roviviProfileCompletion: DynamicFormSchema = {
  heading: 'yourRoviviProfile',
  pages: [
    {
      pageTitle: 'Thanks',
      heading: 'thanksForSubmittingYourInfoNoName',
      hideActionButtons: true,
      sections: [{ questions: [{ key: 'thanks', type: 'description', label: 'thanksInfoSubmitted' }] }],
    },
  ],
}

const required = { type: 'required', label: 'required' }

export const aboutYou: DynamicFormSchema = {
  formTitle: 'About You',
  heading: 'aboutYouHeader',
  pages: [
    {
      pageTitle: 'Get To Know You',
      heading: 'letsGetToKnowYou',
      sections: [
        {
          questions: [
            {
              key: 'roviviFamiliarity',
              type: 'radio',
              label: 'roviviFamiliarity',
              options: [
                { value: 'not', label: 'notFamiliar', description: 'limitedUnderstanding' },
                { value: 'somewhat', label: 'somewhatFamiliar', description: 'decentUnderstanding' },
                { value: 'very', label: 'veryFamiliar', description: 'strongUnderstanding' },
              ],
              validation: [required],
            },
          ],
        },
      ],
    },
  ],
}

export const eligibility: DynamicFormSchema = {
  formTitle: 'Eligibility',
  heading: 'insuranceFormHeader',
  pages: [
    {
      pageTitle: 'Insurance Information',
      heading: 'letsCheckYourInsurance',
      sections: [
        {
          questions: [
            {
              key: 'insuranceCarrier',
              type: 'text',
              label: 'insuranceProviderInput',
              validation: [required],
            },
            { key: 'memberId', type: 'text', label: 'memberId', validation: [required] },
            { key: 'groupId', type: 'text', label: 'groupId' },
          ],
        },
      ],
    },
  ],
}
