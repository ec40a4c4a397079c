/** GET /goal: the patient's current goal. Dates are days ("2026-03-02"). Without a title there is no goal. */
export interface GoalAnswer {
  title?: string
  objective?: string
  /** From 0 to 100. */
  completed_percent?: number | null
  /** Empty while the goal runs; "passed" when it was met, anything else when it was missed. */
  completion_state?: string
  description?: string
  start_date?: string | null
  end_date?: string | null
  /** PATCH /goal, without a body, records that the patient has seen it. */
  goal_viewed?: boolean
  summary?: string
  goal_completed_message?: string | null
  hide_duration?: boolean
}
