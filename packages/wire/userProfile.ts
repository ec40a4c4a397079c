/** The patient's profile as the REST API has it. */
export interface UserProfile {
  id: number
  fullname?: string | null
  pending_phone?: string | null
  days_on_zelto?: number
  phone?: string | null
  email?: string | null
  goal?: string | null
  /**
   * In camel case here, whereas the coach's photo below is `photo_url`.
   */
  photoUrl?: string | null
  coach?: { fullname: string | null; photo_url: string | null } | null
  /**
   * Its shape isn't promised, so the compiler demands a check before anything is read from it.
   */
  participant_features?: unknown
  participant_type?: string | null
  participant_subtype?: string | null
  has_completed_zelto_basics?: boolean | null
  has_zeltometer_device?: boolean | null
  adapted_on?: string | null
  registered_on?: string | null
  zelto_id?: string | null
  /**
   * Only an id, unlike `coach`, which has a name and photo but no id.
   */
  permanent_coach_id?: number | null
}
