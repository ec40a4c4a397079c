// Times in `…_utc` fields are in UTC. The phone writes them in the HTTP date form ("Wed, 01 May 2024 17:00:00 GMT"), the back
// end in any, also without a zone.

/** Also the body and the answer of PATCH /api/v1/patients/actions/:id/completions. */
export interface PatientActionCompletionAnswer {
  /** Given by the back end. */
  patient_action_completion_id?: string
  /** "checkmark" for a habit, else the kind of reading. */
  entity_type: string
  /** "true" or "false" for a habit, else the reading's value. */
  entity_value: string
  completed_on_utc: string
  /** The name of the time zone, such as "America/Los_Angeles". */
  user_timezone: string
}

/** PUT /api/v1/actions, which is how an action is ended. */
export interface PatientActionRequest {
  patient_action_id: string
  zelto_id: string
  action_template_id: string
  title: string
  /** Null if nobody knows when it began. */
  start_date_utc: string | null
  /** Null while the action goes on. */
  end_date_utc?: string | null
  variable_value?: string | null
  unit?: string | null
  cadence?: 'day' | 'week' | null
  /** How often the patient does it in a day or a week. */
  frequency?: number | null
  is_recurring?: boolean
  updated_by?: string | null
  created_on_utc: string
  updated_on_utc: string
}

export interface ActionDetailsSection {
  heading?: string
  contents: string[]
}

/** GET /api/v2/actions/:id/details */
export interface PatientActionAnswer extends PatientActionRequest {
  /** The title with the action's values filled in. */
  populated_title: string
  /** "checkmark" or "questionnaire"; the kind of reading for a biomarker action. */
  type: string
  completions?: PatientActionCompletionAnswer[]
  progress?: {
    completed: number
    average_per_period: number
    period: string
    target: { per_period: number; periods: number }
  }
  location?: string | null
  custom_details?: {
    body?: ActionDetailsSection[]
    footer?: ActionDetailsSection[]
    primaryButton?: { label: string; type: string; path?: string }
  } | null
  linked_resource?: { action_template_id: string; id: string; resource_uri: string } | null
}

/** GET /api/v2/actions and /api/v2/actions/biomarkers */
export interface PatientActionsAnswer {
  patient_actions?: PatientActionAnswer[]
}
