/*
 * Describes a questionnaire as plain data: pages hold sections, sections hold questions, and a
 * question carries its own type, choices, validation rules and condition for being shown. The
 * small builders at the top run once, while the module loads, and return the pieces that recur in
 * the pages. They are constants, so each has to stand above the first call that runs during
 * loading. Headings, labels, descriptions and placeholders are catalog keys, whereas `formTitle`,
 * `pageTitle` and the state names are plain text. Questions refer to each other by key strings,
 * which the compiler doesn't compare, so a renamed key has to be changed in the conditions too.
 */
import {
  type DynamicFormOption,
  type DynamicFormQuestionSchema,
  type DynamicFormSchema,
  type DynamicFormValidationRule,
} from '@zelto/wire/dynamicForm'
import { STATES } from '../addresses/stateOptions'

/**
 * Stands first wherever a question has further rules, as for the zip code and the year of a
 * surgery. The label is a catalog key as well: the schema test also walks through the validation
 * arrays and looks it up. Lists use `min(1, …)` instead.
 */
const required: DynamicFormValidationRule = { type: 'required', label: 'required' }
/**
 * Takes the label from the caller because the same rule type serves different answers. For a list
 * or checklist the value is a number of entries, as in `min(1, 'mustMakeSurgerySelection')`. For a
 * number question it is the lowest number accepted, as in `min(1922, 'invalidYear')`, where 1921
 * is too low and 1922 passes.
 */
const min = (value: number, label: string): DynamicFormValidationRule => ({ type: 'min', value, label })
/**
 * Matches two spellings: three groups of digits with hyphens, such as 555-555-0100, or +1 followed
 * by ten digits without any separator, such as +15555550100. Ten bare digits match neither, nor
 * does +1 together with hyphens. The anchors stand outside the group, so they hold for both
 * alternatives. `String.raw` keeps the backslashes, without which `\d` would become a plain d.
 * Both phone questions of the provider use this rule without `required`.
 */
const phoneNumber: DynamicFormValidationRule = {
  type: 'regex',
  value: String.raw`^(\d{3}-\d{3}-\d{4}|\+1\d{10})$`,
  label: 'invalidPhone',
}

/** The labels by value, some with a description. */
const options = (labels: Record<string, string | [label: string, description: string]>) =>
  Object.entries(labels).map(([value, texts]): DynamicFormOption => {
    // Wrapping and flattening turns both forms into an array. 'cancer' becomes ['cancer'], which
    // gives the label 'cancer' and an undefined description, while ['lungs', 'lungsDescription']
    // gives both. Destructuring the plain string directly would yield its first two letters. The
    // value is a property name and therefore a string, even for `hasPcp`, whose options get the
    // values 'true' and 'false'. The options keep the order in which the properties are written,
    // as long as no name looks like a whole number.
    const [label, description] = [texts].flat()
    return { value, label: label!, description }
  })

/**
 * The values are real booleans, which `options` can't produce, since property names are strings.
 * Conditions name the answer as the string 'true' all the same, both for these questions and for
 * `hasPcp`, whose values are strings. The questions share this one array, so changing it in place
 * would change each of them.
 */
const yesOrNo: DynamicFormOption[] = [
  { value: true, label: 'yes' },
  { value: false, label: 'no' },
]

/**
 * Returns a list with a single condition, which names the question to look at and the answers that
 * fulfil it. `when('haveSurgeries', 'true')` gives [{ key: 'haveSurgeries', value: ['true'] }].
 * Several values are alternatives: the age at diagnosis is asked after 'screening' as well as
 * after 'minor_symptoms', but not after 'none'. Sections take such a condition too, as the one
 * with the provider's details does.
 */
const when = (key: string, ...value: string[]) => [{ key, value }]

/**
 * Serves both the top level of a page and the entries of a list. Inside a list the key belongs to
 * the entry, which is why the lists of food and medication allergies can both use
 * 'reactionSubstance'. Without a third argument the placeholder is undefined.
 */
const requiredText = (key: string, label: string, placeholder?: string): DynamicFormQuestionSchema => ({
  key,
  type: 'text',
  label,
  placeholder,
  validation: [required],
})

/**
 * Usually followed by a call of `entries` that gets the same key as its second argument:
 * 'haveSurgeries' here opens the list 'surgeries' there. If the two strings differ, the list waits
 * for an answer that this question doesn't give. The questions about siblings and ethnicity are
 * written out by hand instead, because they may be left unanswered and so carry no `required`.
 */
const requiredYesOrNo = (key: string, label: string, description?: string): DynamicFormQuestionSchema => ({
  key,
  type: 'radio',
  label,
  description,
  options: yesOrNo,
  validation: [required],
})

/** A list that needs an entry once the question before it is answered with yes. */
const entries = (
  key: string,
  answeredWithYes: string,
  addLabel: string,
  missing: string,
  optionsSchema: DynamicFormQuestionSchema[],
): DynamicFormQuestionSchema => ({
  key,
  type: 'objectList',
  label: null,
  addLabel,
  optionsSchema,
  validation: [min(1, missing)],
  showWhen: when(answeredWithYes, 'true'),
})

/**
 * The dot in a key puts the answer into a group for that parent: 'fatherRovivi' leads to
 * 'fatherRovivi.age', 'fatherRovivi.deceased' and 'fatherRovivi.details'. Only the label of the
 * age differs between father and mother. None of the three has a validation rule, so a person who
 * doesn't know can leave them blank. Siblings are a list instead, whose entries have keys without
 * a prefix and do require an age.
 */
const parentQuestions = (parent: string, ageLabel: string): DynamicFormQuestionSchema[] => [
  { key: `${parent}.age`, type: 'number', label: ageLabel },
  { key: `${parent}.deceased`, type: 'checkbox', label: 'deceased' },
  { key: `${parent}.details`, type: 'textArea', label: 'listMedProblems' },
]

/**
 * Used twice on the page of medical conditions: as choices of the checklist, and as the answers
 * that make the required text field for details appear. A condition added here therefore gets
 * both. 'no_rovivi_conditions' is appended at the checklist and must stay out of this list, or
 * somebody without any condition would be asked to explain it. That choice is also how such a
 * person satisfies the checklist's `min(1, …)`.
 */
const conditionsToExplain = options({
  has_blood_diseases: ['bloodDisease', 'bloodDiseaseDescription'],
  has_brain_nervous_system_condition: ['brainOrNerve', 'brainOrNerveDescription'],
  has_cancer: 'cancer',
  has_ear_eye_sinus_nose_or_throat_condition: 'ent',
  has_heart_condition: ['heartDisease', 'heartDiseaseDescription'],
  has_hormonal_or_endocrine_condition: ['hormonal', 'hormonalDescription'],
  has_kidney_or_bladder_condition: ['kidney', 'kidneyDescription'],
  has_lung_condition: ['lungs', 'lungsDescription'],
  has_muscle_bone_or_joint_condition: ['muscleBoneJoint', 'muscleBoneJointDescription'],
  is_pregnant_or_breastfeeding: ['pregnancyBreastfeeding', 'pregnancyBreastfeedingDescription'],
  has_mental_rovivi_condition: ['psych', 'psychDescription'],
  has_reproductive_or_sexual_rovivi_condition: ['reproductiveRovivi', 'reproductiveRoviviDescription'],
  has_stomach_intestine_liver_condition: ['stomachIntestineLiver', 'stomachIntestineLiverDescription'],
  has_other_rovivi_condition: 'other',
})

/**
 * Builds a new object, so the shared `STATES` keeps its entries. Puerto Rico is taken out by
 * naming it in the destructuring, and the rest, including the District of Columbia, goes into
 * `states`. `options` then turns each entry into a choice, such as the value 'DC' with the label
 * 'District of Columbia'. These labels are names and not catalog keys, hence
 * `skipOptionTranslation` on the question.
 */
const { PR: _puertoRico, ...states } = { ...STATES, DC: 'District of Columbia' }

// Forms reach people through `formatResponse`, which makes these names those of the tags, styleR and styleB.
const red = { style_r: { color: 'danger', weight: 'semibold' } }
/**
 * Has the styles for both tags, whereas `red` has the one for `style_r` alone. The section that
 * asks for the shipping address uses this object, and the one that verifies it uses `red`. A
 * change to `red` reaches both sections through the spread.
 */
const redAndBold = { ...red, style_b: { weight: 'semibold' } }

/** An example of the health profile, which the enrollment portal writes. */
export const schema: DynamicFormSchema = {
  formTitle: 'Rovivi Profile',
  heading: 'yourRoviviProfile',
  pages: [
    {
      pageTitle: 'Diabetes History',
      heading: 'diabetesHistoryTitle',
      sections: [
        {
          description: ['shareMoreDetails'],
          questions: [
            {
              key: 'diabetesDiagnosisMethod',
              type: 'radio',
              label: 'howDiagnosed',
              options: options({
                screening: 'routineScreening',
                minor_symptoms: 'symptomsNotCritical',
                none: 'undiagnosed',
              }),
              validation: [required],
            },
            {
              key: 'diabetesDiagnosisAge',
              type: 'number',
              label: 'approxHowOld',
              validation: [required],
              showWhen: when(
                'diabetesDiagnosisMethod',
                'screening',
                'minor_symptoms',
                'hospitalized_symptoms',
              ),
            },
            {
              key: 'highBloodSugarHospitalization',
              type: 'radio',
              label: 'haveYouBeenTreated',
              options: options({ yes: 'yes', no: 'no', unsure: 'imNotSure' }),
              validation: [required],
            },
          ],
        },
      ],
    },
    {
      pageTitle: 'Medical Conditions',
      heading: 'commonConditions',
      sections: [
        {
          description: ['commonQuestionsAffectTreatment'],
          questions: [
            {
              key: 'commonMedicalConditionsOpt',
              type: 'checklist',
              label: 'haveConditions',
              description: 'checkAnyAllThatApply',
              options: options({
                fatty_liver_disease: 'fattyLiverDisease',
                gout: 'gout',
                heart_attack: 'heartAttack',
                high_blood_pressure: 'highBloodPressure',
                high_cholestoral: 'highCholesterol',
                pcos: 'pcos',
                kidney_stones: 'kidneyStones',
                osa: 'osa',
                stroke: 'stroke',
                gestational_diabetes_history: 'gestationalDiabetesHistory',
              }),
            },
          ],
        },
        {
          questions: [
            {
              key: 'otherMedicalConditions',
              type: 'checklist',
              label: 'otherRoviviHistory',
              description: 'checkAnyAllThatApply',
              options: [...conditionsToExplain, ...options({ no_rovivi_conditions: 'noAdditional' })],
              exclusiveWith: 'no_rovivi_conditions',
              validation: [min(1, 'mustAddGeneralRovivi')],
            },
            {
              key: 'generalRoviviConditionsDetails',
              type: 'textArea',
              label: 'moreDetails',
              validation: [required],
              showWhen: when(
                'otherMedicalConditions',
                ...conditionsToExplain.map(({ value }) => String(value)),
              ),
            },
          ],
        },
      ],
    },
    {
      pageTitle: 'Surgeries',
      heading: 'surgeries',
      sections: [
        {
          questions: [
            requiredYesOrNo('haveSurgeries', 'haveUndergoneSurgeriesTwentyYears', 'haveUndergoneSurgeries'),
            entries('surgeries', 'haveSurgeries', 'addSurgery', 'mustMakeSurgerySelection', [
              requiredText('name', 'surgeryNameDescription'),
              {
                key: 'performedOn',
                type: 'number',
                label: 'whatYearSurgery',
                placeholder: 'yearFormatString',
                validation: [
                  required,
                  min(1922, 'invalidYear'),
                  { type: 'max', value: 2022, label: 'invalidYear' },
                ],
              },
            ]),
          ],
        },
      ],
    },
    {
      pageTitle: 'Lifestyle',
      heading: 'lifestyle',
      sections: [
        {
          questions: [
            {
              key: 'dailyAlcoholHabits',
              type: 'radio',
              label: 'alcoholFrequency',
              options: options({
                one_drink: 'oneDrink',
                two_drinks: 'twoDrinks',
                two_drinks_plus: 'moreThanTwoDrinks',
                none: 'noAlcohol',
              }),
              validation: [required],
            },
            {
              key: 'smokingHabits',
              type: 'radio',
              label: 'tobaccoFrequency',
              options: options({
                every_day: 'smokeDaily',
                occasionally: 'smokeOccasionally',
                quit: 'pastSmoker',
                never_used: 'neverSmoked',
              }),
              validation: [required],
            },
          ],
        },
      ],
    },
    {
      pageTitle: 'Family Rovivi',
      heading: 'familyRoviviTitle',
      description: ['provideBestCareFamilyHistory'],
      sections: [
        { heading: 'fatherRovivi', questions: parentQuestions('fatherRovivi', 'fatherAge') },
        { heading: 'motherRovivi', questions: parentQuestions('motherRovivi', 'motherAge') },
        {
          heading: 'siblingRovivi',
          questions: [{ key: 'haveSiblings', type: 'radio', label: 'doYouHaveSiblings', options: yesOrNo }],
        },
        {
          questions: [
            {
              key: 'siblingRovivi',
              type: 'objectList',
              label: null,
              addLabel: 'addSibling',
              optionsSchema: [
                { key: 'age', type: 'number', label: 'siblingAge', validation: [required] },
                { key: 'deceased', type: 'checkbox', label: 'siblingDeceased' },
                { key: 'details', type: 'textArea', label: 'listMedProblems' },
                { key: 'familyMemberType', type: 'hidden', label: null, defaultValue: 'sibling' },
              ],
              showWhen: when('haveSiblings', 'true'),
            },
          ],
        },
        {
          heading: 'ancestry',
          description: ['raceEthnicityOptional'],
          questions: [
            {
              key: 'ethnicityIsHispanicLatino',
              type: 'radio',
              label: 'yourEthnicity',
              description: 'descriptionForYourEthnicity',
              options: yesOrNo,
            },
            {
              key: 'ethnicityOpt',
              type: 'checklist',
              label: 'yourRaces',
              description: 'selectOneOrMore',
              options: options({
                americian_indian_alaska_native: 'americanNative',
                asian: ['asian', 'descriptionForAsianRace'],
                african_american: 'africanDescent',
                pacific_islander: ['pacificIslander', 'descriptionForPacificIslanderRace'],
                white: 'europeanDescent',
              }),
            },
          ],
        },
      ],
    },
    {
      pageTitle: 'Allergies',
      heading: 'allergies',
      sections: [
        {
          questions: [
            requiredYesOrNo('haveFoodAllergies', 'haveAllergiesFoods'),
            entries('foodAllergies2', 'haveFoodAllergies', 'addFoodAllergy', 'mustMakeFoodSelection', [
              requiredText('reactionSubstance', 'foodAllergy', 'exBanana'),
              requiredText('reactionDescription', 'foodAllergyReaction', 'exTongueSwelling'),
            ]),
            requiredYesOrNo('haveMedAllergies', 'haveAllergiesMedications', 'haveUndergoneSurgeries'),
            entries('medicationAllergies2', 'haveMedAllergies', 'addMedAllergy', 'mustMakeMedSelection', [
              requiredText('reactionSubstance', 'medAllergy', 'exTylenol'),
              requiredText('reactionDescription', 'reaction', 'exHives'),
            ]),
          ],
        },
      ],
    },
    {
      pageTitle: 'Current Medications',
      heading: 'currentMedications',
      sections: [
        {
          description: ['pleaseListMeds'],
          questions: [
            requiredYesOrNo('haveMedications', 'haveMedications'),
            entries('medications', 'haveMedications', 'addMedication', 'mustMakeSelection', [
              requiredText('proprietaryName', 'fullMedName'),
              requiredText('dosage', 'strength'),
              requiredText('frequency', 'doseAndFrequency'),
            ]),
          ],
        },
      ],
    },
    {
      pageTitle: 'Provider Contact Information',
      heading: 'providerContactInformation',
      description: ['pcpDefinition'],
      sections: [
        {
          questions: [
            {
              key: 'hasPcp',
              type: 'radio',
              label: 'havePcpDiabetes',
              options: options({ true: 'yes', false: 'no' }),
              validation: [required],
            },
          ],
        },
        {
          heading: 'providerInfo',
          showWhen: when('hasPcp', 'true'),
          questions: [
            { key: 'primaryPhysician.firstName', type: 'text', label: 'firstName' },
            { key: 'primaryPhysician.lastName', type: 'text', label: 'lastName' },
            {
              key: 'primaryPhysician.faxNumber',
              type: 'text',
              label: 'faxNumber',
              validation: [phoneNumber],
            },
            {
              key: 'onlySubmitOnceCallout',
              type: 'callout',
              label: null,
              description: 'faxNumberNoticeInstruction',
              intent: 'warning',
            },
            { key: 'primaryPhysician.phoneNumber', type: 'text', label: 'phone', validation: [phoneNumber] },
          ],
        },
      ],
    },
    {
      pageTitle: 'Where Are You Located',
      sections: [
        {
          heading: 'shippingAddress',
          description: ['needSafeShippingAddress'],
          interpolation: redAndBold,
          questions: [
            requiredText('shippingAddress1', 'address'),
            { key: 'shippingAddress2', type: 'text', label: 'addressContinued', placeholder: 'optional' },
            requiredText('shippingCity', 'city'),
            {
              key: 'shippingState',
              type: 'dropdownSelect',
              label: 'state',
              options: options(states),
              skipOptionTranslation: true,
              validation: [required],
            },
            {
              key: 'shippingZip',
              type: 'text',
              label: 'zip',
              validation: [
                required,
                { type: 'length', value: 5, label: 'invalidZip' },
                { type: 'regex', value: String.raw`^\d{5}$`, label: 'invalidZip' },
              ],
            },
          ],
        },
      ],
    },
    {
      pageTitle: 'Address Verification',
      heading: 'addressVerification',
      sections: [
        {
          heading: 'shippingAddress',
          description: ['addressVerificationMessage'],
          interpolation: red,
          questions: [
            { key: 'shippingAddress', type: 'addressValidation', label: null, validation: [required] },
          ],
        },
      ],
    },
    {
      pageTitle: 'Additional Information',
      heading: 'additionalInformation',
      sections: [
        {
          questions: [
            {
              key: 'additionalInformationForProvider',
              type: 'textArea',
              label: 'additionalInformationDetails',
            },
            {
              key: 'onlySubmitOnceCallout',
              type: 'callout',
              label: 'pleaseNote',
              description: 'onlySubmitOnceWarning',
              intent: 'warning',
            },
          ],
        },
      ],
    },
  ],
}
