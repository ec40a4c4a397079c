export interface CareTeamMember {
  fullname?: string
  photo_url?: string | null
}

export interface CareTeamAnswer {
  permanent_coach?:
    | (CareTeamMember & { title?: string | null; operator_id?: number; operator_bio?: string | null })
    | null
  covering_coach?: CareTeamMember | null
  permanent_clinician?: CareTeamMember | null
  covering_clinician?: CareTeamMember | null
}

/** What the patient is asked to measure. */
export interface TrackingTargetAnswer {
  /** "glucose", "ketone", "blood_pressure", "symptom" and others. */
  type: string
  /** As it is shown: "3x per week". */
  formatted_frequency: string
}

type Dosage = Record<'dose' | 'unit' | 'frequency' | 'additionalInstructions', string | null>

/** Unlike the rest of the care plan, it is sent in camel case. */
export interface Medication {
  id: string
  drugName: string
  currentDosages: Dosage[] | null
}

export interface NutritionAnswer {
  carb_target_grams: number
  protein_target_ounces: number
}

/** GET /api/v2/care_plan */
export interface CarePlanResponse {
  user_medications?: Medication[]
  user_care_team?: CareTeamAnswer | null
  user_tracking?: TrackingTargetAnswer[]
  user_nutrition?: NutritionAnswer | null
}

/** The enrollment advisor of an applicant. */
export interface ApplicantOperator {
  firstName: string | null
  lastName: string | null
  photoUrl: string | null
  title: string | null
  operatorId: number
  operatorBio: string | null
}

export interface ApplicantCarePlanData {
  applicantOperatorInfo: ApplicantOperator | null
}
