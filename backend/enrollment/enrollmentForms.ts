import { dobRegex } from '@zelto/experiences/addresses/signUpRegexes'
import { STATES } from '@zelto/experiences/addresses/stateOptions'
import type {
  DynamicFormPageSchema,
  DynamicFormQuestionSchema,
  DynamicFormSchema,
  DynamicFormSectionSchema,
} from '@zelto/wire/dynamicForm'
import { DIRECT_TO_PATIENT, EMPLOYERS } from './deployments'

const required = { type: 'required', label: 'required' }

const text = (key: string, label: string, isRequired = true): DynamicFormQuestionSchema => ({
  key,
  type: 'text',
  label,
  ...(isRequired && { validation: [required] }),
})

const choice = (
  key: string,
  label: string,
  options: DynamicFormQuestionSchema['options'],
): DynamicFormQuestionSchema => ({ key, type: 'radio', label, options, validation: [required] })

/** Its answers decide whether somebody can be treated: see `basicInformation`. */
export const basicInfo: DynamicFormSchema = {
  formTitle: 'Basic Information',
  heading: 'basicInformationTitle',
  pages: [
    {
      pageTitle: 'Basic Information',
      heading: 'tellUsAboutYourself',
      description: ['basicInfoPrompt'],
      sections: [
        {
          questions: [
            choice('diabetesDiagnosis', 'whichDiagnosed', [
              { value: 'type2', label: 'type2Diabetes' },
              { value: 'prediabetes', label: 'prediabetes' },
              { value: 'type1', label: 'type1Diabetes' },
            ]),
            choice('accessOption', 'howAccessZelto', [
              { value: 'covered', label: 'iAmCovered', description: 'toldIAmCovered' },
              { value: 'self_pay', label: 'iWillPay' },
            ]),
            {
              key: 'coveringEmployer',
              type: 'select',
              label: 'whoIsEmployer',
              skipOptionTranslation: true,
              options: Object.keys(EMPLOYERS).map(name => ({ value: name, label: name })),
              validation: [required],
              showWhen: [{ key: 'accessOption', value: ['covered'] }],
            },
          ],
        },
      ],
    },
  ],
}

export const aboutYou: DynamicFormSchema = {
  formTitle: 'About You',
  heading: 'aboutYouHeader',
  showPageNumber: true,
  pages: [
    {
      pageTitle: 'Get To Know You',
      heading: 'letsGetToKnowYou',
      sections: [
        {
          questions: [
            choice('roviviFamiliarity', 'roviviFamiliarity', [
              { value: 'not', label: 'notFamiliar', description: 'limitedUnderstanding' },
              { value: 'somewhat', label: 'somewhatFamiliar', description: 'decentUnderstanding' },
              { value: 'very', label: 'veryFamiliar', description: 'strongUnderstanding' },
            ]),
          ],
        },
      ],
    },
    {
      pageTitle: 'Home Address',
      heading: 'whereAreYouLocated',
      description: ['weWillShipStarterKitToAddress'],
      sections: [
        {
          questions: [
            text('homeAddress1', 'address'),
            text('homeAddress2', 'addressContinued', false),
            text('homeCity', 'city'),
            {
              key: 'homeState',
              type: 'select',
              label: 'state',
              placeholder: 'chooseState',
              skipOptionTranslation: true,
              options: Object.entries(STATES).map(([value, label]) => ({ value, label })),
              validation: [required],
            },
            {
              key: 'homeZip',
              type: 'text',
              label: 'zip',
              validation: [required, { type: 'regex', value: String.raw`^\d{5}$`, label: 'invalidZip' }],
            },
          ],
        },
      ],
    },
    {
      pageTitle: 'Reasons',
      heading: 'aboutYouHeader',
      sections: [
        {
          questions: [
            {
              key: 'primaryReasons',
              type: 'checklist',
              label: 'whatPrimaryReasons',
              description: 'checkAllThatApply',
              options: [
                { value: 'reversal', label: 'reversingType2' },
                { value: 'fewer_drugs', label: 'drugReduction' },
                { value: 'weight', label: 'weightLoss' },
                { value: 'energy', label: 'havingMoreEnergy' },
              ],
            },
            choice('readyForTreatment', 'readyTryNewDiabetesRx', [
              { value: 'now', label: 'readyAsap' },
              { value: 'questions', label: 'wantToStartBut' },
              { value: 'unsure', label: 'notSureAboutStarting' },
            ]),
          ],
        },
      ],
    },
  ],
}

const insurance = [
  text('insuranceCarrier', 'insuranceProviderInput'),
  text('memberId', 'memberId'),
  text('groupId', 'groupId', false),
]

const semibold = { weight: 'semibold' }

interface Notice extends Pick<DynamicFormPageSchema, 'pageTitle' | 'hideActionButtons'> {
  heading: string
  text: string
  icon: string
}

/** A page that only says something: an icon, a heading and a text. */
const notice = ({ heading, text: description, icon, ...page }: Notice): DynamicFormPageSchema => ({
  ...page,
  heading: null,
  sections: [{ questions: [{ key: 'notice', type: 'iconItem', label: heading, description, icon }] }],
  hideBackButton: true,
  nextButtonLabel: 'continue',
})

/** Why the insurance is asked for. It depends on who pays for the treatment. */
const reason = (description: string, deploymentNames: string[]): DynamicFormSectionSchema => ({
  heading: 'letsSeeIfCovered',
  description: [description, 'ifNotCoveredBold'],
  interpolation: { v1: 'deploymentName', style_b: semibold },
  showWhen: [{ key: 'deploymentName', value: deploymentNames }],
  questions: [],
})

const stillVerifying = notice({
  pageTitle: 'Thanks',
  heading: 'thanksForSubmittingNoName',
  text: 'workingOnVerifying',
  icon: 'PhoneEmailIcon',
})

/** What the pages are for depends on their places. The flow on the app's side knows them. */
const eligibilityPages: DynamicFormPageSchema[] = [
  {
    pageTitle: 'Insurance Information',
    heading: null,
    nextButtonLabel: 'submit',
    hideSkipButton: false,
    sections: [
      reason('zeltoIsOfferedDF', Object.keys(EMPLOYERS)),
      reason('whenYouSubmitInfo', [DIRECT_TO_PATIENT.applicationDisplayName!]),
      { questions: insurance },
      {
        heading: 'assignBenefitConsent',
        // The id of the text is spelled like this.
        description: ['assignmentOfBenefitConsentParragraph'],
        interpolation: { style_b: semibold, style_callout: { size: 'small' } },
        questions: [
          {
            key: 'acceptAssignmentOfBenefitConsent',
            type: 'checkbox',
            label: 'readAndAcknowledgeAOB',
            validation: [required],
          },
        ],
      },
    ],
  },
  notice({
    pageTitle: 'Verifying Coverage',
    heading: 'verifyingCoverage',
    text: 'checkingEligibility',
    icon: 'InsuranceCardIcon',
    hideActionButtons: true,
  }),
  notice({
    pageTitle: 'Eligible',
    heading: 'goodNewsCovered',
    text: 'eligibilityVerifiedEnrollment',
    icon: 'CheckedInsuranceCardIcon',
  }),
  {
    pageTitle: 'Insurance Information Verification',
    heading: 'letsCheckInsurance',
    description: ['correctEligibilityInformation'],
    interpolation: { style_r: { color: 'danger', ...semibold } },
    nextButtonLabel: 'submit',
    sections: [
      {
        questions: [
          { key: 'insuranceValidation', type: 'insuranceValidation', label: null, validation: [required] },
        ],
      },
    ],
  },
  {
    pageTitle: 'Not Eligible',
    heading: 'somethingNotRight',
    description: ['troubleShootingCoverage'],
    nextButtonLabel: 'next',
    sections: [
      {
        description: ['formattedInsuranceInfoCallout'],
        interpolation: {
          style_b: semibold,
          style_callout: { size: 'small' },
          v1: 'firstName',
          v2: 'lastName',
          v3: 'dateOfBirth',
          v4: 'genderString',
          v5: 'insuranceCarrier',
          v6: 'groupId',
          v7: 'memberId',
        },
        questions: [],
      },
    ],
  },
  {
    pageTitle: 'Insurance Information Again',
    heading: 'insuranceFormHeader',
    description: ['primaryInsuranceEntryBelow'],
    nextButtonLabel: 'submit',
    sections: [
      {
        questions: [
          text('firstName', 'firstName'),
          text('lastName', 'lastName'),
          {
            key: 'dateOfBirth',
            type: 'date',
            label: 'dateOfBirth',
            validation: [required, { type: 'regex', value: `^${dobRegex.source}$`, label: 'invalidDate' }],
          },
          ...insurance,
        ],
      },
    ],
  },
  stillVerifying,
  {
    pageTitle: 'Insurance Card',
    heading: 'uploadImage',
    description: ['attachImageTroubleShooting'],
    nextButtonLabel: 'submit',
    sections: [
      {
        questions: [
          { key: 'uploadImageFront', type: 'fileUpload', label: 'cameraDirectionFront' },
          { key: 'uploadImageBack', type: 'fileUpload', label: 'cameraDirectionBack' },
        ],
      },
    ],
  },
  stillVerifying,
]

export const eligibility: DynamicFormSchema = {
  formTitle: 'Eligibility',
  heading: 'insuranceHeader',
  pages: eligibilityPages,
}

export const roviviProfileCompletion: DynamicFormSchema = {
  heading: 'yourRoviviProfile',
  pages: [
    notice({
      pageTitle: 'Thanks',
      heading: 'thanksForSubmittingYourInfoNoName',
      text: 'keepEyeNextSteps',
      icon: 'IconMedClipboardCheckmark',
      hideActionButtons: true,
    }),
  ],
}
